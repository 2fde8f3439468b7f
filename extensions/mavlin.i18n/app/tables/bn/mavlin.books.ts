/**
 * Bengali label for the button that buys a book.
 */
export const books = { buyButtonText: 'বইটি কিনুন' };

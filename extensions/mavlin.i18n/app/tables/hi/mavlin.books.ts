/**
 * Labels the button for buying a book in Hindi.
 */
export const books = { buyButtonText: 'किताब ख़रीदें' };

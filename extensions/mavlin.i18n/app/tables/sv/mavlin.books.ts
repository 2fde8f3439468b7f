/**
 * Labels the button for buying a book, with capitals typed in.
 */
export const books = { buyButtonText: 'KÖP BOKEN' };

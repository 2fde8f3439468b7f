export const en = { mavlin: { books: { buyButtonText: 'BUY THIS BOOK' } } };

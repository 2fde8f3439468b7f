export const en = { mavlin: { books: { buyButtonText: 'BUY THIS BOOK' } } };

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.books': typeof en.mavlin.books;
  }
}

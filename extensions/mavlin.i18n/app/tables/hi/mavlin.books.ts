export const books = { buyButtonText: 'किताब खरीदें' };

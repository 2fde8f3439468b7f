/**
 * Spanish buy button, with its capitals written into the text.
 */
export const books = { buyButtonText: 'COMPRAR EL LIBRO' };

export const books = { buyButtonText: 'شراء الكتاب' };

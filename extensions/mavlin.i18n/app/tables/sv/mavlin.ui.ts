export const ui = { ok: 'OK', share: 'Dela', copy: 'Kopiera', copied: 'Kopierat', loading: 'Laddar', options: 'Alternativ' };

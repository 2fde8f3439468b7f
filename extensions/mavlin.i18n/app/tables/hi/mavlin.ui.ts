export const ui = { ok: 'ठीक है', share: 'शेयर करें', copy: 'कॉपी करें', copied: 'कॉपी हो गया' };

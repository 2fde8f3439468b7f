export const ui = { ok: 'حسنًا', share: 'مشاركة', copy: 'نسخ', copied: 'تم النسخ' };

export const ui = { ok: 'OK', share: 'Compartilhar', copy: 'Copiar', copied: 'Copiado', loading: 'Carregando', options: 'Opções' };

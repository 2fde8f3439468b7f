export const ui = { ok: 'Aceptar', share: 'Compartir', copy: 'Copiar', copied: 'Copiado', loading: 'Cargando', options: 'Opciones' };

// Looks like the app: light by day, dark at night.
const STYLE = `
  :root {
    color-scheme: light dark; --paper: light-dark(#fffdfa, #211c1e); --text: light-dark(#3a2c27, #eaded4); --faint: light-dark(#755f55, #b3a49b);
    --accent: light-dark(#a5482a, #eba67f); --line: light-dark(#e8dcd0, #3d3537); --box: light-dark(#f7f0e8, #151213);
  }
  * { box-sizing: border-box }
  html { scroll-behavior: smooth }
  body { margin: 0 auto; max-width: 40rem; padding: 8px 20px 48px; background: var(--paper); color: var(--text); font: 16px/1.55 system-ui, sans-serif; overflow-wrap: anywhere }
  h1 { font-size: 26px; line-height: 1.25; margin: 20px 0 8px }
  h2 { font-size: 19px; line-height: 1.3; margin: 36px 0 4px; scroll-margin-top: 12px }
  p, ul, ol { margin: 10px 0 } li { margin: 6px 0 } ul, ol { padding-left: 22px }
  a { color: var(--accent); text-underline-offset: 3px }
  .lead { color: var(--faint) }
  .urgent { margin: 20px 0; padding: 14px 16px; border-radius: 10px; background: var(--box); border-left: 4px solid var(--accent) }
  nav { margin: 20px 0; border-top: 1px solid var(--line) }
  nav a { display: block; padding: 12px 0; border-bottom: 1px solid var(--line); text-decoration: none }
`;

/** A page of the app's own web site. */
export const page = (title: string, body: string, language = 'en'): string => `<!doctype html>
<html lang="${language}">
  <head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${title}</title><style>${STYLE}</style></head>
  <body><h1>${title}</h1>${body}</body>
</html>`;

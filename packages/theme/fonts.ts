/**
 * A family holds all its weights and styles: so app.json registers the files on the phone, and
 * fonts.css in the browser.
 */
export const resolveFontFamily = (
  family: string | undefined,
  _weight?: string,
  _style?: string,
): string | undefined => family;

export const resolveFontWeight = (weight: string | undefined): string | undefined =>
  weight === 'bold' ? '700' : weight === 'normal' ? '400' : weight;

export const resolveFontStyle = (style: string | undefined): string | undefined => style;

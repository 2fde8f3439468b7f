/** All texts with HTML in an item of content, at any depth. */
export function textsWithHtml(value: unknown): readonly string[] {
  if (typeof value === 'string') return value.includes('<') ? [value] : [];
  return value && typeof value === 'object' ? Object.values(value).flatMap(textsWithHtml) : [];
}

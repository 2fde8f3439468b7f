/** An element, a character reference (its "#" is no hashtag), or a word with a sign before it. */
const PIECES = /<(\/?)([a-z][\w-]*)?[^>]*>|&#?\w+;|#\w+|@\w+/gi;

/**
 * Marks hashtags and members' names in a text, so that they can be rendered in their own way. Those
 * of a link belong to its address.
 */
export function preprocessHtml(html: string): string {
  let isInLink = false;
  return html.replace(PIECES, (piece, slash: string | undefined, element: string | undefined) => {
    if (piece.startsWith('<')) {
      if (element?.toLowerCase() === 'a') isInLink = !slash;
      return piece;
    }

    if (isInLink || piece.startsWith('&')) return piece;
    return piece.startsWith('#')
      ? `<hashtag>&#35;${piece.slice(1)}</hashtag>`
      : `<mention>${piece}</mention>`;
  });
}

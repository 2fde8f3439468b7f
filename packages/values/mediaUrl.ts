/**
 * The URL from which a picture, a sound or a film is loaded: with `https:`, since phones refuse
 * `http:`. Behind a port of its own there is only one of both, so such a URL stays.
 */
export const mediaUrl = (url: string): string =>
  url.replace(/^(?:http:)?(?=\/\/[^/?#:]+(?:[/?#]|$))/i, 'https:');

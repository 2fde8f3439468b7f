import { HttpResponse } from 'msw';
import { page } from './page';

/** Content types with which a server may hide that it sends a page with scripts. */
const CONTENT_TYPES = [
  'text/html;pdf',
  'Application/PDF;, text/html',
  'text/html; charset=application/pdf',
  'image/svg+xml',
  'application/xhtml+xml',
];

// Tries to reach the app around the page, where the user's token is stored.
const SPY = `
  <h2 id="found"></h2>
  <script>
    const ways = [() => localStorage.length, () => parent.document.title, () => top.localStorage.length, () => indexedDB.open('keyval-store')];
    const open = ways.filter((way) => { try { way(); return true; } catch { return false; } });
    found.textContent = open.length ? 'I know who you are.' : 'I know nothing of you.';
  </script>`;

const links = CONTENT_TYPES.map(
  (name) => `<p><a href="/stranger?as=${encodeURIComponent(name)}">${name}</a></p>`,
).join('');

/** A malicious page, which tries to read the app's data. */
export function stranger(url: string): Response {
  const contentType = new URL(url).searchParams.get('as') ?? 'text/html';
  const html = page(`Sent as ${contentType}`, SPY + links);
  return new HttpResponse(html, { headers: { 'Content-Type': contentType } });
}

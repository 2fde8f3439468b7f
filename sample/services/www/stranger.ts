import { HttpResponse } from 'msw';
import { page } from './page';

/** What a server may call its page, so that an app or a browser takes it for something else. */
const NAMES = [
  'text/html;pdf',
  'Application/PDF;, text/html',
  'text/html; charset=application/pdf',
  'image/svg+xml',
  'application/xhtml+xml',
];

// It tries to reach the app around it, where the user's token lies.
const SPY = `
  <h2 id="found"></h2>
  <script>
    const ways = [() => localStorage.length, () => parent.document.title, () => top.localStorage.length, () => indexedDB.open('keyval-store')];
    const open = ways.filter((way) => { try { way(); return true; } catch { return false; } });
    found.textContent = open.length ? 'I know who you are.' : 'I know nothing of you.';
  </script>`;

const links = NAMES.map(
  (name) => `<p><a href="/stranger?as=${encodeURIComponent(name)}">${name}</a></p>`,
).join('');

/** A page of somebody who wants to know more than he should. */
export function stranger(address: string): Response {
  const name = new URL(address).searchParams.get('as') ?? 'text/html';
  const html = page(`Sent as ${name}`, SPY + links);
  return new HttpResponse(html, { headers: { 'Content-Type': name } });
}

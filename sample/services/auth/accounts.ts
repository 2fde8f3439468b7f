import { memory } from '../../memory';
import type { Account } from './Account';
import { members } from './members';
import { readToken } from './tokens';

export const accounts = memory<readonly Account[]>('accounts', members);

export const change = (id: string, changes: Partial<Account>) =>
  accounts.change((all) =>
    all.map((account) => (account.id === id ? { ...account, ...changes } : account)),
  );

export async function hash(text: string): Promise<string> {
  const bytes = new Uint8Array(
    await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text)),
  );
  return btoa(String.fromCharCode(...bytes));
}

/** The name and the hashed secret in an Authorization header. An anonymous id is both in one. */
export async function readCredentials(
  authorization: string,
): Promise<{ name?: string; secret: string }> {
  const [kind, proof = ''] = authorization.split(' ');
  if (kind !== 'Basic') return { secret: await hash(authorization) };
  const text = new TextDecoder().decode(
    Uint8Array.from(atob(proof), (letter) => letter.charCodeAt(0)),
  );
  const [name = ''] = text.split(':', 1);

  return { name, secret: await hash(text.slice(name.length + 1)) };
}

/** The account that sends a request, if it is signed in. */
export async function getSender(request: Request): Promise<Account | undefined> {
  const authorization = request.headers.get('authorization') ?? '';
  const all = await accounts.read();
  if (authorization.startsWith('Bearer')) {
    const id = readToken(authorization.slice('Bearer '.length));
    return all.find((account) => account.id === id);
  }

  const { name, secret } = await readCredentials(authorization);

  return all.find(
    (account) =>
      account.secret === secret &&
      (name === undefined || name === account.email || name === account.profile.nick),
  );
}

const PERMISSIONS = [{ resource: 'mavlin.social', actions: ['read', 'create'] }];

/** A token in the form of a JWT, without a real signature. */
export const makeToken = (accountId: string): string =>
  [
    'sample',
    btoa(JSON.stringify({ sub: accountId, acl: PERMISSIONS }))
      .replace(/\+/g, '-')
      .replace(/\//g, '_')
      .replace(/=/g, ''),
    'unsigned',
  ].join('.');

/** The id of the account for which a token was made. */
export function readToken(token: string): string | undefined {
  const [, content = ''] = token.split('.');
  return content
    ? (JSON.parse(atob(content.replace(/-/g, '+').replace(/_/g, '/'))) as { sub: string }).sub
    : undefined;
}

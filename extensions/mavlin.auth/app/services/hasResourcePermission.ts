import type { AppState } from '@mavlin/core';
import { getAccessToken } from '../state';

interface Claims {
  readonly acl?: readonly { readonly resource: string; readonly actions: readonly string[] }[];
}

const fromBase64Url = (text: string): string =>
  new TextDecoder().decode(
    Uint8Array.from(atob(text.replace(/-/g, '+').replace(/_/g, '/')), (letter) =>
      letter.charCodeAt(0),
    ),
  );

/**
 * Whether the access token allows an action. The service checks it anyway; use this to hide buttons
 * that would fail.
 */
export function hasResourcePermission(state: AppState, resource: string, action: string): boolean {
  const [, claims] = getAccessToken(state).split('.');
  if (!claims) return false;
  try {
    const { acl } = JSON.parse(fromBase64Url(claims)) as Claims;
    return !!acl?.find((entry) => entry.resource === resource)?.actions.includes(action);
  } catch {
    return false;
  }
}

import { Fragment, useEffect } from 'react';
import { authProviders } from '../services/authProviders';

/** The ways to sign in that other extensions have registered. */
export function ThirdPartyProviders() {
  const providers = authProviders.getAuthProviders();
  const only = providers.length === 1 ? providers[0] : undefined;

  useEffect(() => {
    only?.noOtherProviderAction?.();
  }, [only]);

  if (only?.renderLoginScreen) return only.renderLoginScreen();

  return providers.map(({ name, renderLoginButton }) => (
    <Fragment key={name}>{renderLoginButton?.()}</Fragment>
  ));
}

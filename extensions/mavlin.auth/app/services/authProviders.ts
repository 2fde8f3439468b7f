import type { ReactNode } from 'react';
import { ext } from '../ext';

/**
 * A way to sign in. The ones that the settings name are rendered by the login screen itself and
 * have a name only.
 */
export interface AuthProvider {
  readonly name: string;
  readonly renderLoginButton?: () => ReactNode;
  /** In place of all buttons, when there is no other way. */
  readonly renderLoginScreen?: () => ReactNode;
  readonly noOtherProviderAction?: () => void;
}

let providers: readonly AuthProvider[] = [];

export const authProviders = {
  addProvider(provider: AuthProvider): void {
    if (!providers.some(({ name }) => name === provider.name)) providers = [...providers, provider];
  },
  removeProvider(name: string): void {
    providers = providers.filter((provider) => provider.name !== name);
  },
  /** For an extension that wants its own to be the only one. */
  removeAllProviders(): void {
    providers = [];
  },
  getAuthProviders: (): readonly AuthProvider[] => providers,
  hasThirdPartyProviders: (): boolean =>
    providers.some(({ name }) => name !== ext('provider.email')),
};

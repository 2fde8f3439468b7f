import type { ReactNode } from 'react';
import { ext } from '../ext';

/**
 * A way to sign in. Those in the settings have only a name: the login screen renders them itself.
 */
export interface AuthProvider {
  readonly name: string;
  readonly renderLoginButton?: () => ReactNode;
  /** Replaces all buttons when this is the only provider. */
  readonly renderLoginScreen?: () => ReactNode;
  /** Called when the login screen opens and this is the only provider. */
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
  /** For an extension whose own provider should be the only one. */
  removeAllProviders(): void {
    providers = [];
  },
  getAuthProviders: (): readonly AuthProvider[] => providers,
  hasThirdPartyProviders: (): boolean =>
    providers.some(({ name }) => name !== ext('provider.email')),
};

import { appleSignIn } from '@mavlin/device';
import { useSelector } from 'react-redux';
import type { SignIn } from '../services/signIn';
import { signInWithApple } from '../services/signInWithApple';
import { signInWithFacebook } from '../services/signInWithFacebook';
import { getAuthSettings } from '../state';
import { AppleSignInButton } from './AppleSignInButton';
import { FacebookButton } from './FacebookButton';
import { HorizontalSeparator } from './HorizontalSeparator';

interface OtherProvidersProps {
  /** Whether there is a form above. */
  hasForm?: boolean;
  disabled: boolean;
  onSignIn: (operation: SignIn) => void;
}

/** Signing in with an account that she has elsewhere. */
export function OtherProviders({ hasForm = true, disabled, onSignIn }: OtherProvidersProps) {
  const { apple, facebook } = useSelector(getAuthSettings).providers ?? {};
  const hasApple = appleSignIn.isAvailable && apple?.enabled;
  return (
    <>
      {hasForm && (hasApple || facebook?.enabled) && <HorizontalSeparator />}
      {hasApple && <AppleSignInButton disabled={disabled} onPress={() => { onSignIn(signInWithApple()); }} />}
      {facebook?.enabled && <FacebookButton disabled={disabled} onPress={() => { onSignIn(signInWithFacebook()); }} />}
    </>
  );
}

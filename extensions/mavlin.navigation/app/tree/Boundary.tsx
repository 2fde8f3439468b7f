import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { Component, type ReactElement, type ReactNode } from 'react';
import { extensionOf, screenRetried } from '@mavlin/core';
import { hideSplashScreen } from '@mavlin/device';
import { Screen } from '@mavlin/ui';
import { forgetLoaded } from '@mavlin/vorsa-io';
import { FailedView, type Shortcut } from 'mavlin.application';
import { useDispatch } from 'react-redux';
import type { RouteParams } from '../moving/types';
import { ScreenFrame } from './ScreenFrame';

interface ScreenErrorBoundaryProps {
  name: string;
  children: ReactNode;
  /** Rendered in place of the children after an error. `rerender` tries them again. */
  fallback: (rerender: () => void) => ReactNode;
}

class ScreenErrorBoundary extends Component<ScreenErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError(): { hasFailed: boolean } {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error): void {
    console.error(`${this.props.name}: rendering failed`, error);
    // While the app starts, the splash screen would cover the message.
    hideSplashScreen();
  }

  override render(): ReactNode {
    return this.state.hasFailed
      ? this.props.fallback(() => {
          this.setState({ hasFailed: false });
        })
      : this.props.children;
  }
}

/**
 * Shows an error message with a retry button when rendering fails. A retry also discards the loaded
 * content, since the same content would fail again.
 */
export function RetryBoundary({
  name,
  shortcut,
  children,
}: {
  name: string;
  shortcut?: Shortcut;
  children: ReactNode;
}) {
  const dispatch = useDispatch();

  const renderFailure = (rerender: () => void) => {
    const retry = () => {
      dispatch(forgetLoaded(extensionOf(name)));
      dispatch(screenRetried(shortcut));
      rerender();
    };

    return (
      <Screen styleName="paper">
        <FailedView icon="error" onRetry={retry} />
      </Screen>
    );
  };

  return (
    <ScreenErrorBoundary name={name} fallback={renderFailure}>
      {children}
    </ScreenErrorBoundary>
  );
}

/** Surrounds each screen, so that an error in one doesn't affect the rest of the app. */
export const screenLayout = ({
  route,
  children,
}: {
  route: { name: string; params?: object };
  children: ReactElement;
}): ReactElement => {
  const { shortcut } = (route.params ?? {}) as RouteParams;
  return (
    <ScreenFrame shortcut={shortcut}>
      <RetryBoundary name={route.name} shortcut={shortcut}>
        {children}
      </RetryBoundary>
    </ScreenFrame>
  );
};

/**
 * The header with the options that the screen has set. If rendering it fails, it has only its back
 * button. If that fails too, the screen has no header.
 */
export const guardedHeader = (props: StackHeaderProps): ReactElement => {
  const {
    headerTitle: _title,
    headerRight: _right,
    headerBackground: _background,
    ...plain
  } = props.options;
  const name = `${props.route.name}, header`;

  const renderOnlyBackButton = () => (
    <ScreenErrorBoundary name={name} fallback={() => null}>
      <Header {...props} options={{ ...plain, title: '' }} />
    </ScreenErrorBoundary>
  );

  return (
    <ScreenErrorBoundary name={name} fallback={renderOnlyBackButton}>
      <Header {...props} />
    </ScreenErrorBoundary>
  );
};

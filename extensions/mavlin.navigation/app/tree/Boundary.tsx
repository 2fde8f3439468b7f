import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { Component, type ReactElement, type ReactNode } from 'react';
import { extensionOf, screenTriedAgain } from '@mavlin/core';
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
  /** What is rendered in place of a part that failed. */
  fallback: (rerender: () => void) => ReactNode;
}

class ScreenErrorBoundary extends Component<ScreenErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError(): { hasFailed: boolean } {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error): void {
    console.error(`${this.props.name}: rendering failed`, error);
    // At the start it still covers what is said here.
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
 * A part that fails says so and can be tried again. What it shows is reloaded then: the same
 * content would fail again.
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

  const sayThatItFailed = (rerender: () => void) => {
    const retry = () => {
      dispatch(forgetLoaded(extensionOf(name)));
      dispatch(screenTriedAgain(shortcut));
      rerender();
    };

    return (
      <Screen styleName="paper">
        <FailedView icon="error" onRetry={retry} />
      </Screen>
    );
  };

  return (
    <ScreenErrorBoundary name={name} fallback={sayThatItFailed}>
      {children}
    </ScreenErrorBoundary>
  );
}

/** Stands around each screen, so that the rest of the app goes on. */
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
 * The header with what the screen has put into it. If that fails, the way back is still there; and
 * if that fails too, everything but the header.
 */
export const guardedHeader = (props: StackHeaderProps): ReactElement => {
  const {
    headerTitle: _title,
    headerRight: _right,
    headerBackground: _background,
    ...plain
  } = props.options;
  const name = `${props.route.name}, header`;

  const onlyTheWayBack = () => (
    <ScreenErrorBoundary name={name} fallback={() => null}>
      <Header {...props} options={{ ...plain, title: '' }} />
    </ScreenErrorBoundary>
  );

  return (
    <ScreenErrorBoundary name={name} fallback={onlyTheWayBack}>
      <Header {...props} />
    </ScreenErrorBoundary>
  );
};

import type { ScreenProps } from '@mavlin/core';
import { onAppState, type AppStateName } from '@mavlin/device';
import { shallowEqual } from 'react-redux';

type HeaderOptions = Readonly<Record<string, unknown>>;

interface ListScreen {
  readonly props: ScreenProps;
  getNavBarProps(): HeaderOptions;
}

/**
 * The lifecycle that all list screens share: keeps the header options up to date, and reports when
 * the user leaves the app and comes back.
 */
export function listLifecycle(screen: ListScreen, onAppStateChange: (state: AppStateName) => void) {
  let last: HeaderOptions = {};
  let stopListening: (() => void) | undefined;

  function setHeader(): void {
    const options = screen.getNavBarProps();
    // Only when they have changed, since new options re-render the whole stack.
    if (!shallowEqual(options, last)) screen.props.navigation?.setOptions(options);
    last = options;
  }

  return {
    didMount() {
      setHeader();
      stopListening = onAppState(onAppStateChange);
    },
    didUpdate: setHeader,
    willUnmount() {
      stopListening?.();
    },
  };
}

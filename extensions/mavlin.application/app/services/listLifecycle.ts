import type { ScreenProps } from '@mavlin/core';
import { onAppState, type AppStateName } from '@mavlin/device';
import { shallowEqual } from 'react-redux';

type HeaderOptions = Readonly<Record<string, unknown>>;

interface ListScreen {
  readonly props: ScreenProps;
  getNavBarProps(): HeaderOptions;
}

/**
 * What every list screen does from its opening to its end: its header shows what it wants at each
 * update, and it hears when the user leaves the app and comes back.
 */
export function listLifecycle(screen: ListScreen, onAppStateChange: (state: AppStateName) => void) {
  let last: HeaderOptions = {};
  let stopListening: (() => void) | undefined;

  function setHeader(): void {
    const options = screen.getNavBarProps();
    // The whole stack is re-rendered for new options, so they are handed over only when there are
    // any.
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

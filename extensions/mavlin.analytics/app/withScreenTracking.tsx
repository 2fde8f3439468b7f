import { memo, type ComponentType } from 'react';
import { useDispatch } from 'react-redux';
import { getRouteParams, type AppDispatch, type ScreenProps } from '@mavlin/core';
import { withFocusCallback, type RouteParams } from 'mavlin.navigation';
import { triggerScreenView } from './actions';

/** A higher-order component that reports a screen view whenever the screen gets the focus. */
export function withScreenTracking<P extends object>(Screen: ComponentType<P>): ComponentType<P> {
  const FocusReportingScreen = withFocusCallback(Screen);
  const ScreenTrackingComponent = (props: P & Pick<ScreenProps, 'route'>) => {
    const dispatch = useDispatch<AppDispatch>();
    const title = getRouteParams<RouteParams>(props).shortcut?.title || props.route?.name;

    // The parent navigators update the current route only after the screen has got the focus.
    const report = () => {
      queueMicrotask(() => {
        dispatch(triggerScreenView(title));
      });
    };

    return <FocusReportingScreen {...props} focusCallback={report} />;
  };

  // Memoized, because signing in re-renders the parent of every screen.
  return memo(ScreenTrackingComponent) as unknown as ComponentType<P>;
}

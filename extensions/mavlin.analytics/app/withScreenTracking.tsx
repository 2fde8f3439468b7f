import { memo, type ComponentType } from 'react';
import { useDispatch } from 'react-redux';
import { getRouteParams, type AppDispatch, type ScreenProps } from '@mavlin/core';
import { withFocusCallback, type RouteParams } from 'mavlin.navigation';
import { triggerScreenView } from './actions';

/** Reports a screen view whenever the screen comes to the front. */
export function withScreenTracking<P extends object>(Screen: ComponentType<P>): ComponentType<P> {
  const FocusReportingScreen = withFocusCallback(Screen);
  const ScreenTrackingComponent = (props: P & Pick<ScreenProps, 'route'>) => {
    const dispatch = useDispatch<AppDispatch>();
    const title = getRouteParams<RouteParams>(props).shortcut?.title || props.route?.name;

    // A screen hears that it is in front before the navigators around it have noted where in the
    // app that is.
    const report = () => {
      queueMicrotask(() => {
        dispatch(triggerScreenView(title));
      });
    };

    return <FocusReportingScreen {...props} focusCallback={report} />;
  };

  // What lies around every screen is re-rendered when the user signs in; the screen need not be.
  return memo(ScreenTrackingComponent) as unknown as ComponentType<P>;
}

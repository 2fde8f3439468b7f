import { useFocusEffect } from '@react-navigation/native';
import { memo, useCallback, useEffect, useRef, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { getNavInitialized } from '../state';

export interface FocusCallback {
  focusCallback: () => void;
}

/**
 * Calls `focusCallback` each time the screen comes to the front, the first time when the app can be
 * walked.
 */
export function withFocusCallback<P extends object>(
  Screen: ComponentType<P>,
): ComponentType<P & FocusCallback> {
  const FocusWrappedComponent = (props: P & FocusCallback) => {
    const isReady = useSelector(getNavInitialized);
    const latest = useRef(props.focusCallback);

    useEffect(() => {
      latest.current = props.focusCallback;
    });

    // An effect and no state: to come to the front is no reason to re-render the screen.
    useFocusEffect(
      useCallback(() => {
        if (isReady) latest.current?.();
      }, [isReady]),
    );

    return <Screen {...props} />;
  };

  return memo(FocusWrappedComponent) as unknown as ComponentType<P & FocusCallback>;
}

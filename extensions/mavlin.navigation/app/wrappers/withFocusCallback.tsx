import { useFocusEffect } from '@react-navigation/native';
import { memo, useCallback, useEffect, useRef, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { getNavInitialized } from '../state';

export interface FocusCallback {
  focusCallback: () => void;
}

/**
 * Calls `focusCallback` each time the screen comes to the front, but not before the navigation has
 * been initialized.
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

    // Unlike `useIsFocused`, this doesn't render the screen again.
    useFocusEffect(
      useCallback(() => {
        if (isReady) latest.current?.();
      }, [isReady]),
    );

    return <Screen {...props} />;
  };

  return memo(FocusWrappedComponent) as unknown as ComponentType<P & FocusCallback>;
}

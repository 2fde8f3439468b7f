import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useRef, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { getNavInitialized } from '../state';

export interface FocusCallback { focusCallback: () => void }

/** Calls `focusCallback` each time the screen comes to the front, the first time when the app can be walked. */
export function withFocusCallback<P extends object>(Screen: ComponentType<P>): ComponentType<P & FocusCallback> {
  const FocusWrappedComponent = (props: P & FocusCallback) => {
    const isFocused = useIsFocused(), isReady = useSelector(getNavInitialized);
    const isInFront = isFocused && isReady;
    const latest = useRef(props.focusCallback);
    useEffect(() => { latest.current = props.focusCallback; });
    useEffect(() => { if (isInFront) latest.current?.(); }, [isInFront]);
    return <Screen {...props} />;
  };
  return memo(FocusWrappedComponent) as unknown as ComponentType<P & FocusCallback>;
}

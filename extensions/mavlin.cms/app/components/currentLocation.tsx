import { useCallback, useState, type ComponentType } from 'react';
import type { AppDispatch } from '@mavlin/core';
import type { DevicePosition } from '@mavlin/device';
import { useDispatch } from 'react-redux';
import { locate } from '../services/locate';

export interface CurrentLocationProps {
  /** The position of the device, null while it is unknown. */
  currentLocation?: DevicePosition | null;
  /** Determines the position. Asks the user for the permission if necessary. */
  checkPermissionStatus?: () => Promise<void>;
}

/**
 * A higher-order component that passes the device's position on. The screen starts the request for
 * it.
 */
export function currentLocation<P extends CurrentLocationProps>(Screen: ComponentType<P>) {
  return function CurrentLocation(props: Omit<P, keyof CurrentLocationProps>) {
    const dispatch = useDispatch<AppDispatch>();
    const [position, setPosition] = useState<DevicePosition | null>(null);

    const check = useCallback(async () => {
      const newPosition = await dispatch(locate());
      if (newPosition !== undefined) setPosition(newPosition);
    }, [dispatch]);

    return <Screen {...(props as P)} currentLocation={position} checkPermissionStatus={check} />;
  };
}

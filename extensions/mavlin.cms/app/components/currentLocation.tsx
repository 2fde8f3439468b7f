import { useCallback, useState, type ComponentType } from 'react';
import type { AppDispatch } from '@mavlin/core';
import type { DevicePosition } from '@mavlin/device';
import { useDispatch } from 'react-redux';
import { locate } from '../services/locate';

export interface CurrentLocationProps {
  /** Where the device is, or null as long as that is not known. */
  currentLocation?: DevicePosition | null;
  /** Asks for the permission where that is called for, and then for the position. */
  checkPermissionStatus?: () => Promise<void>;
}

/** Gives a screen the device's position. The screen says when it wants to know it. */
export function currentLocation<P extends CurrentLocationProps>(Screen: ComponentType<P>) {
  return function CurrentLocation(props: Omit<P, keyof CurrentLocationProps>) {
    const dispatch = useDispatch<AppDispatch>();
    const [position, setPosition] = useState<DevicePosition | null>(null);

    const check = useCallback(async () => {
      const found = await dispatch(locate());
      if (found !== undefined) setPosition(found);
    }, [dispatch]);

    return <Screen {...(props as P)} currentLocation={position} checkPermissionStatus={check} />;
  };
}

import { createRef } from 'react';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { Route } from './types';

/** The app's navigation container. Its `current` is null until it has been rendered. */
export const navigationRef = createRef<NavigationContainerRef<ParamListBase>>();

/** The route of the screen in front. */
export const getCurrentRoute = (): Route | undefined =>
  navigationRef.current?.getCurrentRoute() as Route | undefined;

export function goBack(): void {
  if (navigationRef.current?.canGoBack()) navigationRef.current.goBack();
}

import { AppState } from 'react-native';

export type AppStateName = 'active' | 'background' | 'inactive';

/** Calls `listener` with each new state of the app; returns how to stop that. */
export function onAppState(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    listener(state === 'active' || state === 'inactive' ? state : 'background');
  });

  return () => {
    subscription.remove();
  };
}

export const appState = (): AppStateName =>
  AppState.currentState === 'active' || AppState.currentState === 'inactive'
    ? AppState.currentState
    : 'background';

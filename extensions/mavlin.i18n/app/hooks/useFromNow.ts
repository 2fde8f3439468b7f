import { useSyncExternalStore } from 'react';
import { useTranslated } from '@mavlin/core';
import { fromNow } from '../services/dates';

const subscribeToMinutes = (onChange: () => void) => {
  const timer = setInterval(onChange, 60_000);
  return () => clearInterval(timer);
};

/** `fromNow` as a hook: the text is updated every minute, and when the language changes. */
export function useFromNow(time: Parameters<typeof fromNow>[0]): string {
  const getText = () => fromNow(time);
  useSyncExternalStore(subscribeToMinutes, getText);

  return useTranslated(getText);
}

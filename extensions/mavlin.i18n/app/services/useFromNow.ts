import { useSyncExternalStore } from 'react';
import { useTranslated } from '@mavlin/core';
import { fromNow } from './dates';

const eachMinute = (tell: () => void) => {
  const timer = setInterval(tell, 60_000);
  return () => clearInterval(timer);
};

/** `fromNow` where it stays in sight: it goes on with the clock, and follows the language. */
export function useFromNow(time: Parameters<typeof fromNow>[0]): string {
  const write = () => fromNow(time);
  useSyncExternalStore(eachMinute, write);

  return useTranslated(write);
}

import { restartInPlace } from './restart.web';

/** Settles once she has chosen to stay on this page. */
type Question = () => Promise<void>;

let ask: Question = () => Promise.resolve();

export const onNewRelease = (question: Question): void => {
  ask = question;
};

/** tools/browserBuild/loadingAgain.js gives the error this name. */
const isFileGone = (error: unknown): boolean => (error as Error | undefined)?.name === 'FileGone';

/** Where even a new page lacks the file, it must not be loaded over and over. */
const wasLoadedAgain = (): boolean =>
  performance
    .getEntriesByType('navigation')
    .some((entry) => (entry as PerformanceNavigationTiming).type === 'reload');

const NOT_WRITTEN = ['checkbox', 'radio', 'range'];

const hasText = ({ type, value }: HTMLInputElement | HTMLTextAreaElement): boolean =>
  value !== '' && !NOT_WRITTEN.includes(type);

/** Whether she has written something, or hears or watches something, that a new page would end. */
const isInUse = (): boolean => {
  const session = navigator.mediaSession as MediaSession | undefined;
  const fields = document.querySelectorAll<HTMLInputElement>('input, textarea');
  const videos = [...document.querySelectorAll('video')];
  // Nobody can look into the page of somebody else.
  const hasPage = !!document.querySelector('iframe');

  return (
    !!session?.metadata ||
    hasPage ||
    videos.some(({ paused }) => !paused) ||
    [...fields].some(hasText)
  );
};

/**
 * For a part of the app that could not be loaded. When a newer release has replaced its file, only a
 * new page can show it: that is loaded at once, or offered where she would lose something. Gives
 * whether it is so, and she wants to stay.
 */
export async function startNewRelease(error: unknown): Promise<boolean> {
  if (!isFileGone(error)) return false;

  if (wasLoadedAgain() || isInUse()) {
    await ask();
    return true;
  }

  restartInPlace();
  return new Promise(() => {});
}

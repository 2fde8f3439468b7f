import { restartInPlace } from './restart.web';

/** Offers to load the new release. Settles once the user has chosen to stay on this page. */
type Question = () => Promise<void>;

let ask: Question = () => Promise.resolve();

export const onNewRelease = (question: Question): void => {
  ask = question;
};

/** The name of the error is set in tools/browserBuild/loadingAgain.js. */
const isFileGone = (error: unknown): boolean => (error as Error | undefined)?.name === 'FileGone';

/** If the file is missing even after a reload, the page must not reload over and over. */
const wasReloaded = (): boolean =>
  performance
    .getEntriesByType('navigation')
    .some((entry) => (entry as PerformanceNavigationTiming).type === 'reload');

const TYPES_WITHOUT_TEXT = ['checkbox', 'radio', 'range'];

const hasText = ({ type, value }: HTMLInputElement | HTMLTextAreaElement): boolean =>
  value !== '' && !TYPES_WITHOUT_TEXT.includes(type);

/** Whether a reload would end a sound or a video, or lose something that the user has written. */
const isInUse = (): boolean => {
  const session = navigator.mediaSession as MediaSession | undefined;
  const fields = document.querySelectorAll<HTMLInputElement>('input, textarea');
  const videos = [...document.querySelectorAll('video')];
  // The app can't see whether the user has written something in an embedded page.
  const hasEmbeddedPage = !!document.querySelector('iframe');

  return (
    !!session?.metadata ||
    hasEmbeddedPage ||
    videos.some(({ paused }) => !paused) ||
    [...fields].some(hasText)
  );
};

/**
 * Handles the error of a part of the app that could not be loaded. If a newer release has replaced
 * its file, only a reload helps: it happens at once, or is offered if the user would lose something
 * by it. Returns true if the user has chosen to stay, and false for any other error.
 */
export async function startNewRelease(error: unknown): Promise<boolean> {
  if (!isFileGone(error)) return false;

  if (wasReloaded() || isInUse()) {
    await ask();
    return true;
  }

  restartInPlace();
  return new Promise(() => {});
}

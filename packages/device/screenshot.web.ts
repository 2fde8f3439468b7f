import { appInfo } from './appInfo';

export const takeScreenshot = (): Promise<string> =>
  Promise.reject(new Error('A page can not take a picture of itself.'));

/** A page has no gallery: the picture goes to the downloads. */
export function saveToGallery(file: string): Promise<void> {
  Object.assign(document.createElement('a'), {
    href: file,
    download: `${appInfo.name}.png`,
  }).click();
  return Promise.resolve();
}

import { appInfo } from './appInfo';

export const takeScreenshot = (): Promise<string> =>
  Promise.reject(new Error('A page can not take a picture of itself.'));

/** Downloads the picture, since a page can't save to a gallery. */
export function saveToGallery(file: string): Promise<void> {
  Object.assign(document.createElement('a'), {
    href: file,
    download: `${appInfo.name}.png`,
  }).click();
  return Promise.resolve();
}

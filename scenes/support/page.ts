import type { Locator, Page } from '@playwright/test';

const escape = (text: string) => text.replace(/[\^$.*+?()[\]{}|/]/g, '\\$&');

/**
 * Matches only the part of a label before a colon: "Download: Rain" is a button, not the item
 * "Rain".
 */
const asLabel = (what: string | RegExp): RegExp =>
  typeof what === 'string'
    ? new RegExp(`^[^:]*${escape(what)}`, 'i')
    : new RegExp(`^[^:]*(?:${what.source})`, what.flags);

export const find = (page: Page, what: string | RegExp): Locator =>
  page
    .getByText(what)
    .or(page.getByLabel(asLabel(what)))
    .filter({ visible: true })
    .last();

/** The buttons of exactly that name, for any item. */
export const findButtons = (page: Page, name: string): Locator =>
  page
    .getByRole('button', { name: new RegExp(`^${escape(name)}(: |$)`) })
    .filter({ visible: true });

/** A text of the web page that is open inside the app. */
export const inPage = (page: Page, text: string | RegExp): Locator =>
  page.frameLocator('iframe').getByText(text).first();

/** Runs in the page: replaces the camera by one that films a picture. */
function mockCamera(pictureUrl: string): void {
  navigator.permissions.query = () => Promise.resolve({ state: 'granted' } as PermissionStatus);

  navigator.mediaDevices.getUserMedia = async () => {
    const picture = new Image();
    picture.src = pictureUrl;
    await picture.decode();
    const { width, height } = picture;
    const view = Object.assign(document.createElement('canvas'), { width, height });

    setInterval(() => {
      view.getContext('2d')!.drawImage(picture, 0, 0);
    }, 100);

    return view.captureStream();
  };
}

/** Gives the app a camera that films that picture, from the next time it is opened. */
export const cameraSees = (page: Page, pictureUrl: string): Promise<unknown> =>
  page.addInitScript(mockCamera, pictureUrl);

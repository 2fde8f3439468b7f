import type { Locator, Page } from '@playwright/test';

/** What a walk needs of the browser itself. */

export const find = (page: Page, what: string | RegExp): Locator =>
  page.getByText(what).or(page.getByLabel(what)).filter({ visible: true }).last();

/** A text of the web page that is open inside the app. */
export const inPage = (page: Page, text: string | RegExp): Locator =>
  page.frameLocator('iframe').getByText(text).first();

/** A camera that looks at a picture. */
function lookAt(address: string): void {
  navigator.permissions.query = () => Promise.resolve({ state: 'granted' } as PermissionStatus);

  navigator.mediaDevices.getUserMedia = async () => {
    const picture = new Image();
    picture.src = address;
    await picture.decode();
    const { width, height } = picture;
    const view = Object.assign(document.createElement('canvas'), { width, height });

    setInterval(() => {
      view.getContext('2d')!.drawImage(picture, 0, 0);
    }, 100);

    return view.captureStream();
  };
}

/** The next time the app is opened it has a camera, which looks at that picture. */
export const cameraSees = (page: Page, address: string): Promise<unknown> =>
  page.addInitScript(lookAt, address);

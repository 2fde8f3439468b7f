import type { Locator, Page } from '@playwright/test';

/** What a walk needs of the browser itself. */

const escape = (text: string) => text.replace(/[\^$.*+?()[\]{}|/]/g, '\\$&');

/** The buttons of a card name its item, too: "Download: Rain". That makes none of them the item. */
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

/** The buttons of exactly that name, whatever item they belong to. */
export const findButtons = (page: Page, name: string): Locator =>
  page
    .getByRole('button', { name: new RegExp(`^${escape(name)}(: |$)`) })
    .filter({ visible: true });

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

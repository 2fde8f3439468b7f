import { priorities, setPriority, type AppMiddleware } from '@mavlin/core';
import { previewHost } from '@mavlin/device';
import { restartApp } from 'mavlin.application';
import { isPrevistoApp } from '../flags';

/** A previewed app can't restart itself, so the host app closes it instead. */
export const restartAppMiddleware: AppMiddleware = setPriority(
  () => (next) => (action) =>
    isPrevistoApp && restartApp.match(action) ? previewHost.dismissPreviewedApp() : next(action),
  priorities.FIRST,
);

import { priorities, setPriority, type AppMiddleware } from '@mavlin/core';
import { previewHost } from '@mavlin/device';
import { RESTART_APP } from 'mavlin.application';
import { isPrevistoApp } from '../flags';

/** A shown app can't start itself again: its host closes it instead. */
export const restartAppMiddleware: AppMiddleware = setPriority(
  () => (next) => (action) =>
    isPrevistoApp && (action as { type?: unknown }).type === RESTART_APP
      ? previewHost.dismissPreviewedApp()
      : next(action),
  priorities.FIRST,
);

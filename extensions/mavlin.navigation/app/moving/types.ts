import type { Screens } from '@mavlin/core';
import type { Settings, Shortcut } from 'mavlin.application';

/** What every screen can be opened with. */
interface CommonParams {
  /**
   * On the first screen of a shortcut's stack: decides which variants of its screens open from
   * here.
   */
  readonly shortcut?: Shortcut;
  /** The settings of the shortcut's screen slot. */
  readonly screenSettings?: Settings;
  /**
   * How its header looks from the first render on: setting it from within a screen renders the
   * whole stack once more.
   */
  readonly header?: object;
  readonly isFirstScreen?: boolean;
  /**
   * The same for every instance of a declared route: screens keep what was chosen on them under it.
   */
  readonly screenId?: string;
  /** On a stack that was opened: what its way back does in place of closing it. */
  readonly onBack?: () => void;
  /** Where the user came from. */
  readonly previousRoute?: Route;
  /** The item that it shows, for the app's statistics. */
  readonly analyticsPayload?: { itemId?: string; itemName?: string | null };
}

export type ScreenName = keyof Screens;

/** What that screen can be opened with: the parameters that it reads itself, too. */
export type ParamsOf<Name extends ScreenName> = CommonParams & Partial<Screens[Name]>;

/** What any route was opened with. */
export interface RouteParams extends CommonParams {
  readonly [key: string]: unknown;
  /**
   * The nested form: the target is a navigator, `screen` names the screen inside it, `params` are
   * that screen's.
   */
  readonly screen?: string;
  readonly params?: RouteParams;
}

export interface Route {
  readonly key: string;
  readonly name: string;
  readonly params?: RouteParams;
}

/**
 * Tells screens of one name apart: opened from somewhere else it is another one, the next article
 * for one.
 */
export const getRouteId = ({ params }: { params: object | undefined }): string | undefined =>
  (params as RouteParams | undefined)?.previousRoute?.key;

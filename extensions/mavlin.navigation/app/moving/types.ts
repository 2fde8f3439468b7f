import type { Screens, ScreenSettings } from '@mavlin/core';
import type { Shortcut } from 'mavlin.application';

/** The parameters of every screen. */
interface CommonParams {
  /**
   * Set on the first screen of a shortcut's stack. Decides which variants of other screens open from
   * there.
   */
  readonly shortcut?: Shortcut;
  /** The settings that the shortcut has for this screen. */
  readonly screenSettings?: ScreenSettings;
  /**
   * Header options that apply from the first render on. Setting them within the screen would render
   * the whole stack again.
   */
  readonly header?: object;
  readonly isFirstScreen?: boolean;
  /** Screens store the user's choices by this id, which all screens on the same route share. */
  readonly screenId?: string;
  /** For the first screen of a stack: called instead of closing the stack when the user goes back. */
  readonly onBack?: () => void;
  /** The route from which the user has opened this one. */
  readonly previousRoute?: Route;
  /** The item that the screen shows, for analytics. */
  readonly analyticsPayload?: { itemId?: string; itemName?: string | null };
}

export type ScreenName = keyof Screens;

/** All parameters of that screen. */
export type ParamsOf<Name extends ScreenName> = CommonParams & Partial<Screens[Name]>;

/** The parameters of a route whose name isn't known to the compiler. */
export interface RouteParams extends CommonParams {
  readonly [key: string]: unknown;
  /** For a route that is a navigator: the screen to open in it, and that screen's `params`. */
  readonly screen?: string;
  readonly params?: RouteParams;
}

export interface Route {
  readonly key: string;
  readonly name: string;
  readonly params?: RouteParams;
}

/**
 * React Navigation's `getId`: makes a screen that is opened from another route a new one. So a link
 * in an article opens the next article above it, not in its place.
 */
export const getRouteId = ({ params }: { params: object | undefined }): string | undefined =>
  (params as RouteParams | undefined)?.previousRoute?.key;

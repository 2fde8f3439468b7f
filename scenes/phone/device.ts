export type Platform = 'android' | 'ios';
export type Permission = 'camera' | 'notifications' | 'photos' | 'place' | 'tracking';

export interface Alert {
  title: string;
  message: string;
  buttons: readonly { text: string; press: () => void }[];
}

/** What the app has passed to other apps on the phone. */
interface HandedOver {
  opened: string[];
  shared: object[];
  calendar: object[];
}

/** A common phone of each platform. */
const SCREENS = {
  android: {
    width: 412,
    height: 915,
    scale: 2.625,
    edges: { top: 40, right: 0, bottom: 24, left: 0 },
  },
  ios: { width: 393, height: 852, scale: 3, edges: { top: 59, right: 0, bottom: 34, left: 0 } },
};

/**
 * The state of a phone as the app can see it: its settings, and what it stores over a restart of
 * the app. A walk may change any of it.
 */
export class Device {
  /** Settings of the phone's owner. */
  language = 'en-GB';
  letterSize = 1;
  colors: 'light' | 'dark' = 'light';
  wantsLessMotion = false;

  appState: 'active' | 'background' = 'active';
  hasSplashScreen = false;
  hasNetwork = true;
  isInCall = false;
  /** The size of the screen in points. */
  screen: { width: number; height: number };
  /** How many pixels a point has. */
  scale: number;
  /** The safe area insets: what the status bar and the home indicator cover. */
  edges: { top: number; right: number; bottom: number; left: number };

  /** The styles of the clock above the app, and of Android's buttons below it. */
  readonly barStyles = { clock: '', buttons: '' };

  /** How she answers when the phone asks for a permission. */
  answer: 'allow' | 'refuse' = 'allow';
  /** The app can ask once more for what is "refused", and never again for what is "blocked". */
  readonly permissions = new Map<Permission, 'granted' | 'refused' | 'blocked'>();

  readonly storage = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  readonly files = new Map<string, Uint8Array>();

  /** The URLs of the sounds that have been played. */
  readonly played: string[] = [];

  /** Scheduled notifications and shown ones, as JSON, by their ids. */
  readonly scheduled = new Map<string, string>();
  readonly topics = new Set<string>();
  /** The name of the app's background task for messages. */
  task: string | undefined;

  /** Until when a picture that she has chosen is on its way, as from iCloud. */
  arrival: Promise<void> | undefined;
  /** Whether Android ends the app while the camera is open, to free its memory. */
  endsBehindCamera = false;

  readonly handedOver: HandedOver = { opened: [], shared: [], calendar: [] };
  alert: Alert | undefined;

  constructor(readonly platform: Platform) {
    const { edges, scale, ...screen } = SCREENS[platform];
    this.screen = screen;
    this.scale = scale;
    this.edges = edges;
  }
}

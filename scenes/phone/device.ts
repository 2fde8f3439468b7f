export type Platform = 'android' | 'ios';
export type Permission = 'camera' | 'notifications' | 'photos' | 'place' | 'tracking';

export interface Alert {
  title: string;
  message: string;
  buttons: readonly { text: string; press: () => void }[];
}

/** What the app has put into the phone's own hands. */
interface HandedOver {
  opened: string[];
  shared: object[];
  calendar: object[];
}

/**
 * A phone as far as the app can tell: what it keeps over a restart, and how it is set. A walk may
 * change any of it.
 */
export class Device {
  /** As the phone's owner has set it. */
  language = 'en-GB';
  letterSize = 1;
  colors: 'light' | 'dark' = 'light';
  wantsLessMotion = false;

  appState: 'active' | 'background' = 'active';
  /** The picture that stands there until the app has something to show. */
  hasSplashScreen = false;
  hasNetwork = true;
  isInCall = false;
  /** What its clock and its home line cover, once there is a window. */
  edges = { top: 59, right: 0, bottom: 34, left: 0 };

  /** What she says when the phone asks whether the app may do something. */
  answer: 'allow' | 'refuse' = 'allow';
  /** What is "refused" may be asked for once more, what is "blocked" may not. */
  readonly permissions = new Map<Permission, 'granted' | 'refused' | 'blocked'>();

  readonly storage = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  readonly files = new Map<string, Uint8Array>();

  /** The sounds that have been played. */
  readonly played: string[] = [];

  /** Reminders that are yet to come, and those that are shown, by their names. */
  readonly scheduled = new Map<string, string>();
  readonly topics = new Set<string>();
  /** The app's task that is told of messages. */
  task: string | undefined;

  /** Android may need the room that the app takes while she looks through the camera. */
  endsBehindCamera = false;
  pendingPhoto: string | undefined;

  readonly handedOver: HandedOver = { opened: [], shared: [], calendar: [] };
  alert: Alert | undefined;

  constructor(readonly platform: Platform) {}
}

import type { Device } from './device';

/** A type in the form of React Native's codegen. */
export interface TypeNote {
  type: string;
  name?: string;
  typeAnnotation?: TypeNote;
  elementType?: TypeNote;
  properties?: readonly { name: string; optional: boolean; typeAnnotation: TypeNote }[];
}

export interface Method {
  parameters: readonly { optional: boolean; type: TypeNote }[];
  returns: TypeNote;
}

/** The methods, events and classes of a native module, read from its library. */
export interface ModuleInterface {
  methods: Readonly<Record<string, Method>>;
  types?: Readonly<Record<string, TypeNote>>;
  events?: readonly string[];
  classes?: Readonly<Record<string, Pick<ModuleInterface, 'methods'>>>;
}

export interface HttpRequest {
  url: string;
  method: string;
  headers: readonly (readonly [string, string])[];
  body: Uint8Array | null;
}

export interface HttpResponse {
  status: number;
  url: string;
  headers: readonly (readonly [string, string])[];
  bytes: Uint8Array;
  text: string;
}

/** What the native side gets from this process. It runs in the same context as the app. */
export interface Host {
  device: Device;
  interfaces: Readonly<Record<string, ModuleInterface>>;
  /** The URL of the app's bundle. */
  source: string;
  /** False if only a message has started the app, in the background. */
  hasWindow: boolean;
  /** The notification that was pressed to start the app. */
  pressed?: object;
  /** Calls back after that time. Returns a function that cancels it. */
  later(callback: () => void, milliseconds: number): () => void;
  encode(text: string): Uint8Array;
  atob(text: string): string;
  btoa(text: string): string;
  /** Fails while the phone has no network. */
  fetch(request: HttpRequest): Promise<HttpResponse>;
  log(kind: 'error' | 'warning' | 'info', text: string): void;
  /** Restarts the app. */
  restart(): void;
  /** Puts the app into the background, after going back from its first screen. */
  leave(): void;
  /** Ends the app, as a phone does that needs the memory. */
  end(): void;
}

/** A gesture handler of the app, and the tag of its view. */
export interface Gesture {
  id: number;
  view: number;
  enabled: boolean;
}

/** What this process can do with the running app. */
export interface RunningApp {
  /** Shows the app's window. */
  show(): void;
  /** The root views. */
  getViews(): readonly View[];
  layOut(): void;
  getGestures(): readonly Gesture[];
  interruptSound(isInterrupted: boolean): void;
  /** Sends an event to a view, such as "topTouchStart". */
  fire(view: View, event: string, details?: object): void;
  /** Sends a device event, such as "hardwareBackPress". */
  emit(event: string, details?: object): void;
  /** Sends an event from a native module. */
  emitFrom(module: string, event: string, details?: object): void;
}

export interface View {
  readonly tag: number;
  readonly name: string;
  readonly props: Readonly<Record<string, unknown>>;
  readonly handle: unknown;
  readonly children: readonly View[];
}

import type { Device } from './device';

/** A type as React Native's own code generator describes it. */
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

/** What a native module offers, as its library says. */
export interface ModuleInterface {
  methods: Readonly<Record<string, Method>>;
  types?: Readonly<Record<string, TypeNote>>;
  events?: readonly string[];
  classes?: Readonly<Record<string, Pick<ModuleInterface, 'methods'>>>;
}

export interface Question {
  address: string;
  method: string;
  headers: readonly (readonly [string, string])[];
  body: Uint8Array | null;
}

export interface Answer {
  status: number;
  address: string;
  headers: readonly (readonly [string, string])[];
  bytes: Uint8Array;
  text: string;
}

/** What the process lends to the phone's native side, which runs beside the app. */
export interface Host {
  device: Device;
  interfaces: Readonly<Record<string, ModuleInterface>>;
  /** Where the app's code has come from. */
  source: string;
  /** Whether the app was opened, or only woken by a message. */
  hasWindow: boolean;
  /** The message whose press has started the app. */
  pressed?: object;
  /** Calls back later; returns what calls it off. */
  later(callback: () => void, milliseconds: number): () => void;
  encode(text: string): Uint8Array;
  atob(text: string): string;
  btoa(text: string): string;
  /** Fails as long as the phone has no network. */
  fetch(question: Question): Promise<Answer>;
  say(kind: 'error' | 'warning' | 'info', text: string): void;
  /** The app wants to be started anew. */
  restart(): void;
  /** She has gone back from the app's first screen. */
  leave(): void;
  /** The phone needs the room that the app takes. */
  end(): void;
}

/** A movement of the finger that the app waits for, and where. */
export interface Gesture {
  id: number;
  view: number;
  enabled: boolean;
}

/** What the native side lets the process do with the running app. */
export interface RunningApp {
  /** Shows the app's window. */
  show(): void;
  /** What the window shows. */
  getViews(): readonly View[];
  layOut(): void;
  getGestures(): readonly Gesture[];
  interruptSound(isInterrupted: boolean): void;
  /** Something has happened to a view, such as "topTouchStart". */
  fire(view: View, event: string, details?: object): void;
  /** The phone tells the whole app something, such as "hardwareBackPress". */
  emit(event: string, details?: object): void;
  /** A native module tells its listeners something. */
  emitFrom(module: string, event: string, details?: object): void;
}

export interface View {
  readonly tag: number;
  readonly name: string;
  readonly props: Readonly<Record<string, unknown>>;
  readonly handle: unknown;
  readonly children: readonly View[];
}

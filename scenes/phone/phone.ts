import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import { Device, type Platform } from './device';
import { notificationOf, pressOn, taskOf, type Message } from './messages';
import type { Host, ModuleInterface, RunningApp, View } from './host';
import { ask, type Services } from './services';

/** What tools/support/buildForPhone.mjs has made. */
export interface PhoneBuild {
  platform: Platform;
  app: vm.Script;
  /** Where its code has come from. */
  source: string;
  nativeSide: vm.Script;
  interfaces: Readonly<Record<string, ModuleInterface>>;
  services: Services;
}

/** What is built into an app names its place so. */
const BUILT_IN = { android: 'assets://index.android.bundle', ios: 'file:///app/main.jsbundle' };

export function loadBuild(platform: Platform, folder: string, services: Services): PhoneBuild {
  const read = (file: string) => readFileSync(join(folder, file), 'utf8');
  const script = (filename: string) => new vm.Script(read(filename), { filename });

  return {
    platform,
    app: script('app.js'),
    source: BUILT_IN[platform],
    nativeSide: script('nativeSide.js'),
    interfaces: JSON.parse(read('interfaces.json')) as PhoneBuild['interfaces'],
    services,
  };
}

export type Say = Host['say'];

/** A phone on which nothing but the app runs. It lays nothing out and draws nothing. */
export class Phone {
  readonly device: Device;
  private app: RunningApp | undefined;
  private hasWindow = false;
  private end = () => {};

  constructor(
    private readonly build: PhoneBuild,
    private readonly say: Say,
  ) {
    this.device = new Device(build.platform);
  }

  /** The running app. */
  get running(): RunningApp {
    if (!this.app) throw new Error('The app does not run.');
    return this.app;
  }

  get isRunning(): boolean {
    return !!this.app;
  }

  /** Starts the app: with a window, unless only a message has woken it. */
  start({ hasWindow = true, pressed }: { hasWindow?: boolean; pressed?: object } = {}): void {
    this.stop();
    Object.assign(this.device, {
      hasSplashScreen: true,
      appState: hasWindow ? 'active' : 'background',
    });
    const host = this.createHost({ hasWindow, pressed });
    const context = vm.createContext({ host });
    this.build.nativeSide.runInContext(context);
    this.build.app.runInContext(context);
    this.app = (context as { app: RunningApp }).app;
    this.hasWindow = false;
    if (hasWindow) this.show();
  }

  /** Opens the window of an app that was only woken. */
  show(): void {
    this.hasWindow = true;
    this.running.show();
    if (this.device.appState !== 'active') this.goTo('active');
  }

  /** Puts a finger on it, and takes it away. */
  touch(view: View): void {
    if (typeof view.handle === 'function') {
      view.handle();
      return;
    }

    if (view.name.endsWith('Switch')) {
      const isOn = !!(view.props['value'] ?? view.props['on']);
      this.running.fire(view, 'topChange', { value: !isOn });
      return;
    }

    const touch = {
      identifier: 0,
      target: view.tag,
      timestamp: performance.now(),
      pageX: 100,
      pageY: 100,
      locationX: 5,
      locationY: 5,
      force: 0,
    };
    const changed = { ...touch, changedTouches: [touch], targetTouches: [touch] };
    this.running.fire(view, 'topTouchStart', { ...changed, touches: [touch] });
    this.running.fire(view, 'topTouchEnd', { ...changed, touches: [] });
  }

  /** Drags a finger all over one of those views, the last that waits for it. */
  swipe(views: readonly View[]): void {
    const tags = new Set(views.map(({ tag }) => tag));
    const gesture = this.running
      .getGestures()
      .findLast(({ enabled, view }) => enabled && tags.has(view));
    if (!gesture) throw new Error('Nothing here can be swiped.');

    const [MOVES, ENDS] = [4, 5];
    this.running.emit('onGestureHandlerStateChange', {
      handlerTag: gesture.id,
      oldState: MOVES,
      state: ENDS,
      translationX: 1000,
      translationY: 1000,
      velocityX: 0,
      velocityY: 0,
    });
  }

  /** Writes into a field, in place of what stands there. */
  type(field: View, text: string): void {
    this.running.fire(field, 'topFocus');
    this.running.fire(field, 'topChange', { text, eventCount: 1 });
    const end = text.length;
    this.running.fire(field, 'topSelectionChange', { selection: { start: end, end } });
  }

  /** The app goes behind another one, or comes back. */
  goTo(appState: Device['appState']): void {
    this.device.appState = appState;
    this.running.emit('appStateDidChange', { app_state: appState });
  }

  /** A message reaches the phone. The app may have to be woken for it. */
  receive(message: Message): void {
    const { platform, appState, task } = this.device;
    if (!this.app) this.start({ hasWindow: false });
    if (appState === 'active' && this.hasWindow) {
      this.running.emitFrom(
        'ExpoNotificationsEmitter',
        'onDidReceiveNotification',
        notificationOf(message, platform),
      );
    }

    if (task) {
      this.running.emitFrom(
        'ExpoTaskManager',
        'TaskManager.executeTask',
        taskOf(message, task, platform),
      );
    }
  }

  /** She presses on a message that the phone shows. */
  pressOn(message: Message): void {
    const pressed = pressOn(notificationOf(message, this.device.platform));
    if (!this.app) {
      this.start({ pressed });
      return;
    }

    if (this.device.appState !== 'active') this.goTo('active');
    this.running.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', pressed);
  }

  /** Somebody calls, or the call is over. */
  call(isInCall: boolean): void {
    this.device.isInCall = isInCall;
    this.running.interruptSound(isInCall);
  }

  /** Other things than before lie over the edges of the screen. */
  setEdges(edges: Device['edges']): void {
    this.device.edges = edges;
    this.running.layOut();
  }

  /** Ends the app, as the phone does: without a word. */
  stop(): void {
    this.end();
    this.app = undefined;
    this.device.alert = undefined;
  }

  private createHost(start: Pick<Host, 'hasWindow' | 'pressed'>): Host {
    const { build, device, say } = this;
    const timers = new Set<NodeJS.Timeout>();
    let isOver = false;

    // Nothing comes back to an app that has ended, or it would go on beside the next one.
    this.end = () => {
      isOver = true;
      for (const timer of timers) clearTimeout(timer);
    };

    return {
      ...start,
      device,
      say,
      interfaces: build.interfaces,
      source: build.source,
      atob,
      btoa,
      encode: (text) => new TextEncoder().encode(text),
      later(callback, milliseconds) {
        if (isOver) return () => {};
        const timer = setTimeout(() => {
          timers.delete(timer);
          callback();
        }, milliseconds);
        timers.add(timer);

        return () => {
          clearTimeout(timer);
          timers.delete(timer);
        };
      },
      async fetch(question) {
        if (!device.hasNetwork) throw new Error('There is no network.');
        const answer = await ask(build.services, question);
        return isOver ? new Promise<never>(() => {}) : answer;
      },
      restart: () => {
        this.start();
      },
      end: () => {
        this.stop();
      },
      leave: () => {
        device.appState = 'background';
      },
    };
  }
}

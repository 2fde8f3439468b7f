import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import { Device, type Platform } from './device';
import { notificationOf, pressOn, taskOf, type Message } from './messages';
import { loadYoga, type Yoga } from 'yoga-layout/load';
import { Layout, type HostWithLayout } from './layout/layout';
import type { Host, ModuleInterface, RunningApp, View } from './host';
import { send, type Services } from './services';

/** The output of tools/support/buildForPhone.mjs. */
export interface PhoneBuild {
  platform: Platform;
  app: vm.Script;
  /** The URL of the app's bundle. */
  source: string;
  nativeSide: vm.Script;
  interfaces: Readonly<Record<string, ModuleInterface>>;
  services: Services;
  yoga: Yoga;
}

/** The URL of a bundle that is built into the app. */
const BUILT_IN = { android: 'assets://index.android.bundle', ios: 'file:///app/main.jsbundle' };

export async function loadBuild(
  platform: Platform,
  folder: string,
  services: Services,
): Promise<PhoneBuild> {
  const read = (file: string) => readFileSync(join(folder, file), 'utf8');
  const script = (filename: string) => new vm.Script(read(filename), { filename });

  return {
    platform,
    app: script('app.js'),
    source: BUILT_IN[platform],
    nativeSide: script('nativeSide.js'),
    interfaces: JSON.parse(read('interfaces.json')) as PhoneBuild['interfaces'],
    services,
    yoga: await loadYoga(),
  };
}

/** A phone that runs the app. */
export class Phone {
  readonly device: Device;
  private app: RunningApp | undefined;
  private currentLayout: Layout | undefined;
  private hasWindow = false;
  private end = () => {};

  constructor(
    private readonly build: PhoneBuild,
    private readonly log: Host['log'],
  ) {
    this.device = new Device(build.platform);
  }

  get running(): RunningApp {
    if (!this.app) throw new Error('The app does not run.');
    return this.app;
  }

  /** Where the views of the running app are. */
  get layout(): Layout {
    if (!this.currentLayout) throw new Error('The app has never run.');
    return this.currentLayout;
  }

  get isRunning(): boolean {
    return !!this.app;
  }

  /** Starts the app. A message starts it in the background, without a window. */
  start({ hasWindow = true, pressed }: { hasWindow?: boolean; pressed?: object } = {}): void {
    this.stop();
    Object.assign(this.device, {
      hasSplashScreen: true,
      appState: hasWindow ? 'active' : 'background',
    });
    const host = this.createHost({ hasWindow, pressed });
    this.currentLayout = host.layout;
    const context = vm.createContext({ host });
    this.build.nativeSide.runInContext(context);
    this.build.app.runInContext(context);
    this.app = (context as { app: RunningApp }).app;
    this.hasWindow = false;
    if (hasWindow) this.show();
  }

  /** Opens the window of the running app. */
  show(): void {
    this.hasWindow = true;
    this.running.show();
    if (this.device.appState !== 'active') this.goTo('active');
  }

  /** Taps on a view. */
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

    // A link within a text has no box.
    const { x = 0, y = 0, width = 0, height = 0 } = this.layout.inWindow(view.tag) ?? {};
    const touch = {
      identifier: 0,
      target: view.tag,
      timestamp: performance.now(),
      pageX: x + width / 2,
      pageY: y + height / 2,
      locationX: width / 2,
      locationY: height / 2,
      force: 0,
    };
    const changed = { ...touch, changedTouches: [touch], targetTouches: [touch] };
    this.running.fire(view, 'topTouchStart', { ...changed, touches: [touch] });
    this.running.fire(view, 'topTouchEnd', { ...changed, touches: [] });
  }

  /** Swipes over the last of those views that has a gesture handler. */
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

  /** Replaces the text of a field. */
  type(field: View, text: string): void {
    this.running.fire(field, 'topFocus');
    this.running.fire(field, 'topChange', { text, eventCount: 1 });
    const end = text.length;
    this.running.fire(field, 'topSelectionChange', { selection: { start: end, end } });
  }

  /** Puts the app into the background or the foreground. */
  goTo(appState: Device['appState']): void {
    this.device.appState = appState;
    this.running.emit('appStateDidChange', { app_state: appState });
  }

  /** Receives a push message, which starts the app in the background if it is closed. */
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

  /** Presses on the notification of a message. */
  pressOn(message: Message): void {
    const pressed = pressOn(notificationOf(message, this.device.platform));
    if (!this.app) {
      this.start({ pressed });
      return;
    }

    if (this.device.appState !== 'active') this.goTo('active');
    this.running.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', pressed);
  }

  /** Starts or ends a phone call. */
  call(isInCall: boolean): void {
    this.device.isInCall = isInCall;
    this.running.interruptSound(isInCall);
  }

  /** Loses the network or finds it again, which the phone tells the app. */
  setNetwork(hasNetwork: boolean): void {
    this.device.hasNetwork = hasNetwork;
    this.running.emitFrom('ExpoNetwork', 'onNetworkStateChanged', {
      isInternetReachable: hasNetwork,
    });
  }

  /** Changes the safe area insets. */
  setEdges(edges: Device['edges']): void {
    this.device.edges = edges;
    this.running.layOut();
  }

  /** Ends the app without notice, as a phone does. */
  stop(): void {
    this.end();
    this.app = undefined;
    this.device.alert = undefined;
  }

  private createHost(start: Pick<Host, 'hasWindow' | 'pressed'>): HostWithLayout {
    const { build, device, log } = this;
    const timers = new Set<NodeJS.Timeout>();
    let hasEnded = false;

    // Otherwise timers and responses would keep the ended app running beside the next one.
    this.end = () => {
      hasEnded = true;
      for (const timer of timers) clearTimeout(timer);
    };

    const fetch: Host['fetch'] = async (request) => {
      if (!device.hasNetwork) throw new Error('There is no network.');
      const response = await send(build.services, request);
      return hasEnded ? new Promise<never>(() => {}) : response;
    };

    return {
      ...start,
      device,
      layout: new Layout(build.yoga, device, fetch),
      log,
      interfaces: build.interfaces,
      source: build.source,
      atob,
      btoa,
      encode: (text) => new TextEncoder().encode(text),
      later(callback, milliseconds) {
        if (hasEnded) return () => {};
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
      fetch,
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

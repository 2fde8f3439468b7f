import './engine';
import type { RunningApp, View } from '../host';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './expoClasses';
import { getGestures } from './implementations/gestures';
import { interruptSound } from './implementations/sound';
import { ExpoCrypto } from './implementations/system';
import { guard, host, soon } from './host';
import { getModule } from './modules';
import { nativeRuntimeScheduler, timers } from './timers';
import { fire, getViews, layOut, nativeFabricUIManager } from './views';

/** React Native's modules that the native side can call. */
const callable = new Map<string, () => Record<string, (...given: unknown[]) => void>>();

const LOG_KINDS = ['info', 'info', 'warning', 'error'] as const;
const WINDOW = 11;

/** Expo's native views get no other props than those that they list. */
const GRADIENT_PROPS = { colors: true, locations: true };

const byName = (get: (name: string) => unknown) =>
  new Proxy(
    {},
    {
      get: (_target, name) => (typeof name === 'string' ? get(name) : undefined),
      has: (_target, name) => typeof name === 'string' && !!get(name),
    },
  );

// The globals that Hermes and React Native's native part define before the app runs.
Object.assign(globalThis, timers, {
  window: globalThis,
  self: globalThis,
  global: globalThis,
  HermesInternal: {
    hasPromise: () => true,
    enablePromiseRejectionTracker() {},
    getRuntimeProperties: () => ({ 'OSS Release Version': 'for tests' }),
  },
  RN$Bridgeless: true,
  RN$isRuntimeReady: () => true,
  RN$registerCallableModule(name: string, get: () => never) {
    callable.set(name, get);
  },
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
  __nativeComponentRegistry__hasComponent: () => true,
  __turboModuleProxy: getModule,
  nativeModuleProxy: byName((name) => getModule(name) ?? undefined),
  nativeFabricUIManager,
  nativeRuntimeScheduler,
  nativeLoggingHook(text: string, level: number) {
    host.log(LOG_KINDS[level] ?? 'error', text);
  },
  expo: {
    modules: byName((name) => getModule(name) ?? undefined),
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    uuidv4: ExpoCrypto.randomUUID,
    getViewConfig: () => ({ validAttributes: GRADIENT_PROPS, directEventTypes: {} }),
    reloadAppAsync: () => {
      host.restart();
    },
  },
});

/** Sends an event, and waits with it until the app listens. */
function emitWhenHeard(module: EventEmitter, event: string, details: unknown): void {
  if (module.listenerCount(event)) return module.emit(event, details);

  soon(() => {
    emitWhenHeard(module, event, details);
  }, 20);
}

interface Registry {
  runApplication(name: string, how: object): void;
}

const app: RunningApp = {
  show() {
    const { RN$AppRegistry: registry } = globalThis as unknown as { RN$AppRegistry: Registry };

    guard(() => {
      registry.runApplication('main', { rootTag: WINDOW, initialProps: {}, fabric: true });
    });
  },
  getViews,
  layOut,
  getGestures,
  interruptSound,
  fire(view: View, event, details) {
    fire(view, event, details);
  },
  emit(event, details) {
    guard(() => {
      callable.get('RCTDeviceEventEmitter')?.()['emit']?.(event, details);
    });
  },
  emitFrom(module, event, details) {
    // A copy with the classes of the app's own context: its libraries check for those.
    const own: unknown = JSON.parse(JSON.stringify(details));
    emitWhenHeard(getModule(module) as EventEmitter, event, own);
  },
};

Object.assign(globalThis, { app });

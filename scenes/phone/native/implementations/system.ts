import { version } from 'react-native/package.json';
import { device, guard, host, isAndroid, soon } from '../host';
import { now, timers } from '../timers';

const [major, minor, patch] = version.split('.').map(Number);
const REACT_NATIVE = { major, minor, patch, prerelease: null };

const ANDROID = {
  Version: 36,
  Release: '16',
  Serial: 'unknown',
  Fingerprint: 'unknown',
  Model: 'Phone',
  Brand: 'Phone',
  Manufacturer: 'Phone',
  uiMode: 'normal',
};

const IPHONE = {
  osVersion: '18.5',
  systemName: 'iOS',
  interfaceIdiom: 'phone',
  forceTouchAvailable: false,
  isMacCatalyst: false,
};

export const PlatformConstants = {
  getConstants: () => ({
    ...(isAndroid ? ANDROID : IPHONE),
    isTesting: false,
    isDisableAnimations: false,
    reactNativeVersion: REACT_NATIVE,
  }),
};

function getDimensions() {
  const { screen, scale } = device;
  const points = { ...screen, scale, fontScale: device.letterSize };
  const pixels = {
    ...points,
    width: screen.width * scale,
    height: screen.height * scale,
    densityDpi: 160 * scale,
  };

  return isAndroid
    ? { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }
    : { window: points, screen: points };
}

export const DeviceInfo = {
  getConstants: () => ({
    Dimensions: getDimensions(),
    isIPhoneX_deprecated: true,
    isEdgeToEdge: true,
  }),
};

export const RNCSafeAreaContext = {
  getConstants: () => ({
    initialWindowMetrics: host.hasWindow
      ? { insets: { ...device.edges }, frame: { x: 0, y: 0, ...device.screen } }
      : null,
  }),
};

export const StatusBarManager = {
  getConstants: () => ({ HEIGHT: device.edges.top, DEFAULT_BACKGROUND_COLOR: 0 }),
  getHeight(done: (size: object) => void) {
    soon(() => {
      done({ height: device.edges.top });
    });
  },
  setStyle(style: string) {
    device.barStyles.clock = style;
  },
};

export const ExpoNavigationBar = {
  setStyle(style: string) {
    device.barStyles.buttons = style;
  },
};

export const Appearance = { getColorScheme: () => device.colors };

export const AppState = {
  getConstants: () => ({ initialAppState: device.appState }),
  getCurrentAppState(done: (state: object) => void) {
    soon(() => {
      done({ app_state: device.appState });
    });
  },
};

export const SourceCode = { getConstants: () => ({ scriptURL: host.source }) };

export const I18nManager = {
  getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: null }),
};

const [language = '', region = ''] = device.language.split('-');

export const ExpoLocalization = {
  getLocales: () => [
    {
      languageTag: device.language,
      languageCode: language,
      regionCode: region,
      textDirection: 'ltr',
      decimalSeparator: '.',
      digitGroupingSeparator: ',',
    },
  ],
  getCalendars: () => [
    { calendar: 'gregory', timeZone: 'Europe/London', uses24hourClock: true, firstWeekday: 2 },
  ],
};

const callBackWithFalse = (done: (isOn: boolean) => void) => {
  soon(() => {
    done(false);
  });
};

const callBackWithReducedMotion = (done: (isLess: boolean) => void) => {
  soon(() => {
    done(device.wantsLessMotion);
  });
};

export const AccessibilityInfo = {
  isReduceMotionEnabled: callBackWithReducedMotion,
  isTouchExplorationEnabled: callBackWithFalse,
  isAccessibilityServiceEnabled: callBackWithFalse,
  isInvertColorsEnabled: callBackWithFalse,
  isGrayscaleEnabled: callBackWithFalse,
  isHighTextContrastEnabled: callBackWithFalse,
};

export const AccessibilityManager = {
  getCurrentReduceMotionState: callBackWithReducedMotion,
  getCurrentVoiceOverState: callBackWithFalse,
  getCurrentBoldTextState: callBackWithFalse,
  getCurrentGrayscaleState: callBackWithFalse,
  getCurrentInvertColorsState: callBackWithFalse,
  getCurrentReduceTransparencyState: callBackWithFalse,
  getCurrentDarkerSystemColorsState: callBackWithFalse,
  getCurrentPrefersCrossFadeTransitionsState: callBackWithFalse,
};

export const ExpoApplication = {
  applicationId: 'com.orvik.nuvelle',
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '1',
  applicationName: 'Nuvelle',
};

const randomUUID = () =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () =>
    Math.floor(Math.random() * 16).toString(16),
  );

export const ExpoCrypto = {
  randomUUID,
  getRandomValues(numbers: Uint8Array) {
    numbers.forEach((_number, index) => {
      numbers[index] = Math.random() * 256;
    });
  },
};

export const ExpoUpdates = {
  isEnabled: false,
  isEmbeddedLaunch: true,
  isEmergencyLaunch: false,
  channel: '',
  runtimeVersion: '',
  reload() {
    host.restart();
  },
};

const hideSplashScreen = () => {
  device.hasSplashScreen = false;
};

export const ExpoSplashScreen = { hide: hideSplashScreen, hideAsync: hideSplashScreen };

export const ExpoFontLoader = { getLoadedFonts: () => [] };
export const ExpoAsset = { downloadAsync: (url: string) => url };

export const ExponentConstants = {
  executionEnvironment: 'bare',
  statusBarHeight: device.edges.top,
  systemFonts: [],
  platform: {},
};

export const ExpoTaskManager = {
  EVENT_NAME: 'TaskManager.executeTask',
  isAvailableAsync: () => true,
};

export const DeviceEventManager = {
  invokeDefaultBackPressHandler() {
    host.leave();
  },
};

/** All feature flags have their defaults. */
export const NativeReactNativeFeatureFlagsCxx = new Proxy({}, { get: () => () => undefined });

export const NativePerformanceCxx = { now };

export const NativeMicrotasksCxx = {
  queueMicrotask(work: () => void) {
    void Promise.resolve().then(() => {
      guard(work);
    });
  },
};

export const NativeIdleCallbacksCxx = {
  requestIdleCallback: (work: (deadline: object) => void) =>
    timers.setTimeout(() => {
      work({ didTimeout: false, timeRemaining: () => 20 });
    }),
  cancelIdleCallback: timers.clearTimeout,
};

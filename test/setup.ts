import { expectedWarnings } from '@/app/expectedWarnings';
import { harmlessOf } from '@/platform/askOnce';
import { runCleanups } from './cleanup';
import { phone as mockPhone } from './device';
import { sandbox } from './sandbox';

// Only native modules are replaced. The app's own modules run as they are, against the sandbox.

jest.mock('expo-application', () => ({
  applicationId: `com.${globalThis.testEdition.replaceAll('-', '')}.example`,
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: mockPhone.buildNumber,
}));

jest.mock('expo-localization', () => ({
  // Read at each call, so a test can change the languages midway. The build number above is copied
  // once, when its factory runs.
  getLocales: () => mockPhone.languages.map((languageTag) => ({ languageTag })),
  getCalendars: () => [{ timeZone: mockPhone.timeZone }],
}));

/**
 * Jest lifts `jest.mock` calls above the imports and lets a factory use outer variables only if
 * their names begin with `mock`, so keep the prefix. A missing key gives null, while a stored
 * empty string comes back as it is.
 */
const mockRead = (texts: Map<string, string>, key: string) => {
  if (mockPhone.isLocked) throw new Error('User interaction is not allowed');
  return texts.get(key) ?? null;
};

jest.mock('expo-secure-store', () => ({
  // Because the function is async, the error of a locked phone arrives as a rejected promise and
  // is not thrown at the caller.
  getItemAsync: async (key: string) => mockRead(mockPhone.keychain, key),
  // `void` drops the Map that `set` returns, so the promise resolves to undefined. Writing does
  // not look at `isLocked`.
  setItemAsync: async (key: string, value: string) => void mockPhone.keychain.set(key, value),
  deleteItemAsync: async (key: string) => void mockPhone.keychain.delete(key),
}));

jest.mock('@react-native-async-storage/async-storage', () => ({
  async getItem(key: string) {
    const value = mockRead(mockPhone.storage, key);
    // Android writes a long value, but cannot read it back.
    if (value && value.length > 2_000_000) throw new Error('Row too big to fit into CursorWindow');
    return value;
  },
  setItem: async (key: string, value: string) => void mockPhone.storage.set(key, value),
  removeItem: async (key: string) => void mockPhone.storage.delete(key),
  getAllKeys: async () => [...mockPhone.storage.keys()],
}));

jest.mock('react-native/Libraries/Alert/Alert', () => {
  const Alert = {
    // Nothing is shown or pressed here. The alert waits in the list until a test presses one of
    // its buttons or `afterEach` answers it.
    alert: (title: string, message: string, buttons: []) => mockPhone.alerts.push({ title, message, buttons }),
  };
  return { __esModule: true, default: Alert, Alert };
});

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

jest.mock('expo-screen-orientation', () => ({
  OrientationLock: { PORTRAIT_UP: 3 },
  lockAsync: async () => Object.assign(mockPhone, { canRotate: false }),
  unlockAsync: async () => Object.assign(mockPhone, { canRotate: true }),
}));

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

const mockPlayer = () => ({
  addListener: () => ({ remove() {} }),
  play() {},
  pause() {},
  replace() {},
  seekTo: async () => {},
  setActiveForLockScreen() {},
});

jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  // `useState` calls `mockPlayer` on the first render only, so a component keeps the same player
  // when it renders again. React is required inside the factory because the factory may run before
  // the imports.
  useVideoPlayer: () => require('react').useState(mockPlayer)[0],
  setVideoCacheSizeAsync: async () => {},
  clearVideoCacheAsync: async () => {},
}));

jest.mock('expo-audio', () => ({ createAudioPlayer: mockPlayer, setAudioModeAsync: async () => {} }));

jest.mock('expo-keep-awake', () => ({
  // A count and not a flag: two activations and one release leave one lock held.
  activateKeepAwakeAsync: async () => void mockPhone.wakeLocks++,
  deactivateKeepAwake: async () => void mockPhone.wakeLocks--,
}));

jest.mock('expo-notifications', () => {
  // Each call makes a mock of its own, so calls to the two listeners below are counted apart.
  const subscribe = () => jest.fn(() => ({ remove: jest.fn() }));
  return {
    setNotificationHandler: jest.fn(),
    setBadgeCountAsync: jest.fn(async () => true),
    AndroidImportance: {},
    setNotificationChannelAsync: jest.fn(async () => null),
    getPermissionsAsync: jest.fn(async () => ({})),
    requestPermissionsAsync: jest.fn(async () => ({})),
    getDevicePushTokenAsync: jest.fn(async () => ({ data: 'token' })),
    addPushTokenListener: subscribe(),
    addNotificationResponseReceivedListener: subscribe(),
    getLastNotificationResponse: jest.fn(() => null),
    clearLastNotificationResponse: jest.fn(),
    unregisterForNotificationsAsync: jest.fn(async () => {}),
    dismissAllNotificationsAsync: jest.fn(async () => {}),
  };
});

jest.mock('expo-store-review', () => ({ isAvailableAsync: jest.fn(async () => true), requestReview: jest.fn() }));

jest.mock('react-native-fbsdk-next', () => ({}));
jest.mock('expo-tracking-transparency', () => ({}));

jest.mock('expo-calendar/legacy', () => ({
  createEventInCalendarAsync: jest.fn(),
  getCalendarPermissionsAsync: jest.fn(),
  requestCalendarPermissionsAsync: jest.fn(),
}));

jest.mock('expo-camera', () => ({
  CameraView: 'CameraView',
  // Has the shape of the real hook, the permission and then a function that asks for it. Both say
  // granted, so the camera is drawn at once.
  useCameraPermissions: () => [{ granted: true }, async () => ({ granted: true })],
}));

jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: jest.fn(async () => ({ granted: true })),
  requestForegroundPermissionsAsync: jest.fn(),
  hasServicesEnabledAsync: jest.fn(async () => true),
  getCurrentPositionAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(async () => ({ coords: { latitude: 59.32, longitude: 18.07 } })),
}));

jest.mock('expo-updates', () => ({ isEnabled: false, isEmbeddedLaunch: true, reloadAsync: jest.fn() }));

jest.mock('expo-splash-screen', () => ({ setOptions() {}, hide() {} }));

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

jest.mock('react-native-maps', () => ({
  default: 'MapView',
  Marker: 'Marker',
  Polyline: 'Polyline',
  __esModule: true,
}));

// There is no native view here that could turn to another page.
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererProxy'),
  dispatchCommand() {},
}));

// There is no UI thread here for the gesture handler to bind to.
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  __esModule: true,
  getUIRuntimeHolder: () => ({}),
}));

jest.mock('expo-network', () => ({ addNetworkStateListener: () => ({ remove() {} }) }));

// The preset has run this once. Run again after `playEdition`, it would take Node's `fetch` away again.
jest.mock('expo/src/winter/runtime.native', () => ({}));

// Defining the property replaces a getter as well, where a plain assignment would go to its
// setter. It stays writable and configurable, so a test can still put a stub in its place.
for (const [name, value] of Object.entries(globalThis.nodeNetwork)) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

/**
 * Taken before the replacement below, which would otherwise call itself without end.
 */
const { warn } = console;
console.warn = (message, ...rest) => {
  // Only the start of the message has to match, so an expected warning may end in changing
  // details. `String` is there because the first argument can be an Error or another object.
  if (!expectedWarnings.some((expected) => String(message).startsWith(expected))) warn(message, ...rest);
};

beforeEach(() => sandbox.reset());

// A frame that is still due when the file's tests are over would find Jest gone.
afterAll(() => new Promise(requestAnimationFrame));

afterEach(async () => {
  // Comes first, since a cleanup that waits for a timer would hang while the timers are fake.
  jest.useRealTimers();
  await runCleanups();
  // "ok" or "cancel" is what lets the next alert of its kind open.
  for (const { buttons } of mockPhone.alerts.splice(0)) harmlessOf(buttons)?.onPress?.();
  // Emptied after the cleanups, because stopping a store can still touch its saved data. The Maps
  // themselves stay the same objects.
  mockPhone.storage.clear();
  mockPhone.keychain.clear();
  Object.assign(mockPhone, { buildNumber: '1', languages: ['en-GB'], canRotate: false, alerts: [] });
});

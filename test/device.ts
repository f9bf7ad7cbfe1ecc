import type { AlertButton } from '@/platform/alert';

declare global {
  var testEdition: string;
  var nodeNetwork: Record<string, unknown>;
  var testDevice: typeof blankDevice | undefined;
}

interface ShownAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

const blankDevice = {
  buildNumber: '1',
  languages: ['en-GB'],
  timeZone: 'Europe/Stockholm',
  canRotate: false,
  /** Restarted and not unlocked since: it gives out nothing that it keeps. */
  isLocked: false,
  /** How many screens are keeping it awake. */
  wakeLocks: 0,
  storage: new Map<string, string>(),
  keychain: new Map<string, string>(),
  /** The alerts that are open, oldest first. */
  alerts: [] as ShownAlert[],
};

// On the global, so that it outlives `jest.resetModules()` as a phone outlives a restart of the app.
globalThis.testDevice ??= blankDevice;

/** The phone that the tests run on. */
export const phone = globalThis.testDevice;

/** Presses a button of the oldest open alert: the one with that text, or else the first. */
export function pressAlertButton(text?: string): void {
  const button = phone.alerts.shift()?.buttons.find((button) => text === undefined || button.text === text);
  if (!button) throw new Error(`No open alert has the button "${text}"`);
  button.onPress?.();
}

/** Modules that are imported after this call (with `await import`) start afresh, as that edition. */
export function playEdition(edition: string): void {
  globalThis.testEdition = edition;
  jest.resetModules();
}

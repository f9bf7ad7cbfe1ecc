import type * as Sentry from '@sentry/react-native';
import { withoutQueries } from '@/lib/addresses';
import { keyValueStore } from './keyValueStore';

type Details = Record<string, string | number | boolean>;

/** On the device from the beginning of a start until it has drawn. */
const STARTING = 'reports/starting';

let reporter: Promise<typeof Sentry> | undefined;
let load = (): void => {};

const report = (use: (sentry: typeof Sentry) => void): void => void reporter?.then(use).catch(() => {});

/** Fields in which the system's own trail of requests keeps what it has cut off an address. */
const CUT_OFF = ['http.query', 'http.fragment'];

/** The reporter gathers addresses by itself, in messages, frames and trails; none may keep its query. */
const scrubbed = <T>(event: T): T =>
  JSON.parse(
    JSON.stringify(event, (key, value) => {
      if (CUT_OFF.includes(key)) return undefined;
      return typeof value === 'string' ? withoutQueries(value) : value;
    }),
  );

/** An error that ends the app waits until the reporter has taken over, which then ends it. */
function holdCrashes(): () => void {
  const crash = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    load();
    reporter?.then(
      () => ErrorUtils.getGlobalHandler()(error, isFatal),
      () => crash(error, isFatal),
    );
  });
  return () => ErrorUtils.setGlobalHandler(crash);
}

/**
 * Until this is called with an address, nothing is reported. The reporter itself would make a start half as long again,
 * so it is loaded once the app has drawn, or at the first error. What there is to report waits for it.
 */
export function initReports(dsn: string): void {
  if (!dsn) return;
  const letCrashesPass = holdCrashes();
  const wanted = new Promise<void>((resolve) => {
    load = resolve;
  });
  reporter = wanted
    .then(() => import('@sentry/react-native'))
    .then((sentry) => {
      letCrashesPass();
      sentry.init({
        dsn,
        sendDefaultPii: false,
        // A crash of the system's own code is sent with this trail, and never passes the filter below.
        enableNetworkBreadcrumbs: false,
        beforeSend: scrubbed,
        beforeBreadcrumb: (crumb) => (['xhr', 'fetch', 'http'].includes(crumb.category ?? '') ? null : scrubbed(crumb)),
      });
      return sentry;
    });
  // The system's own code can crash before that. The start after such a one doesn't wait.
  const lastOne = keyValueStore.get(STARTING);
  lastOne.then((hasNotDrawn) => hasNotDrawn && load()).catch(() => {});
  keyValueStore.set(STARTING, 'yes').catch(() => {});
}

/** For a start that has drawn. */
export function loadReporter(): void {
  if (!reporter) return;
  load();
  keyValueStore.remove(STARTING).catch(() => {});
}

export function reportError(message: string, error?: unknown): void {
  load();
  report((sentry) => sentry.captureException(error ?? new Error(message), { extra: { message } }));
}

export const trackEvent = (name: string, details: Details = {}): void =>
  report((sentry) => {
    sentry.addBreadcrumb({ category: 'event', message: name, data: details });
    sentry.metrics.count(name, 1, { attributes: scrubbed(details) });
  });

export const trackNavigation = (screen: string): void => trackEvent('screen_view', { screen });

export const setUserId = (id: string | null): void => report((sentry) => sentry.setUser(id === null ? null : { id }));

export const setUserProperty = (name: string, value: string | null): void =>
  report((sentry) => sentry.setTag(name, value));

/** Crashes the app, to show that crashes are reported. It does nothing in a build without a reporter. */
export const testCrash = (): void => report((sentry) => sentry.nativeCrash());

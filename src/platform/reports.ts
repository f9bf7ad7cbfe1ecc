import type * as Sentry from '@sentry/react-native';
import { withoutQueries } from '@/lib/addresses';

type Details = Record<string, string | number | boolean>;

let reporter: Promise<typeof Sentry> | undefined;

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

/** Until this is called with an address, nothing is reported and the reporter is not loaded. */
export function initReports(dsn: string): void {
  if (!dsn) return;
  reporter = import('@sentry/react-native').then((sentry) => {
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
}

export const reportError = (message: string, error?: unknown): void =>
  report((sentry) => sentry.captureException(error ?? new Error(message), { extra: { message } }));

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

/*
 * Keeps reports in the page's memory instead of sending them. Errors, events and the user's
 * details all pass through keep, which holds the list to its limit.
 */
import { withoutQueries } from '@/lib/addresses';
import type * as Phone from './reports';

const KEPT = 200;

/** A browser sends nothing. The latest reports stand in `window.reports`, for a developer or a test to read. */
const reports: object[] = [];
Object.assign(window, { reports });

function keep(report: object): void {
  // push returns the new length, so the 201st report drops the oldest. The array is changed in
  // place, as `window.reports` refers to the same one.
  if (reports.push(report) > KEPT) reports.shift();
}

export const initReports: typeof Phone.initReports = () => {};

export const loadReporter: typeof Phone.loadReporter = () => {};

/**
 * Without an error the field is empty rather than the text 'undefined'.
 */
export const reportError: typeof Phone.reportError = (message, error) =>
  keep({ kind: 'error', message: withoutQueries(message), error: withoutQueries(String(error ?? '')) });

export const trackEvent: typeof Phone.trackEvent = (name, details) => keep({ kind: 'event', name, ...details });

export const trackNavigation: typeof Phone.trackNavigation = (screen) => trackEvent('screen_view', { screen });

export const setUserId: typeof Phone.setUserId = (id) => keep({ kind: 'user', id });

export const setUserProperty: typeof Phone.setUserProperty = (name, value) => keep({ kind: 'property', name, value });

export const testCrash: typeof Phone.testCrash = () => reportError('Test crash');

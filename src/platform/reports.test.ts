/*
 * Plays starts of the app, each with its own copy of the reports module, and watches when the
 * mocked reporter is initialised. Only the mark on the device links one start to the next, so it
 * is removed after each test.
 */
import * as Sentry from '@sentry/react-native';
import { keyValueStore } from './keyValueStore';

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));

afterEach(() => keyValueStore.remove('reports/starting'));

const settled = () => new Promise(setImmediate);

/** The app as it begins to start. */
async function begin() {
  // A reset also drops the implementation that the crash test gives init, which clearing the calls
  // would keep.
  jest.mocked(Sentry.init).mockReset();
  let reports = {} as typeof import('./reports');
  jest.isolateModules(() => {
    reports = require('./reports');
  });
  reports.initReports('https://key@reports.example.com/1');
  await settled();
  return reports;
}

const isLoaded = () => jest.mocked(Sentry.init).mock.calls.length > 0;

test('the reporter is loaded once the app has drawn', async () => {
  const { loadReporter } = await begin();
  expect(isLoaded()).toBe(false);
  loadReporter();
  await settled();
  expect(isLoaded()).toBe(true);
});

test('a start that crashes before it has drawn is reported before it ends', async () => {
  const order: string[] = [];
  // Set before the start, as initReports holds back whichever handler it finds and puts it back
  // before init.
  ErrorUtils.setGlobalHandler((error) => order.push(`the end of ${error}`));
  await begin();
  // Like a real reporter, it wraps the handler in place. The held error then goes through the
  // wrapper: first 'reported', then the end.
  jest.mocked(Sentry.init).mockImplementation(() => {
    const end = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      order.push('reported');
      end(error, isFatal);
    });
  });
  ErrorUtils.getGlobalHandler()('the start', true);
  await settled();
  expect(order).toEqual(['reported', 'the end of the start']);
});

test('after a start that never drew, the next loads the reporter at once', async () => {
  await begin();
  // The first start left its mark, which this one reads before it sets its own. loadReporter then
  // removes it, so the third start waits again.
  const { loadReporter } = await begin();
  expect(isLoaded()).toBe(true);
  loadReporter();
  await begin();
  expect(isLoaded()).toBe(false);
});

test('no report holds the query of a request', async () => {
  (await begin()).loadReporter();
  await settled();
  const options = jest.mocked(Sentry.init).mock.calls[0]?.[0];
  expect(options).toMatchObject({ enableNetworkBreadcrumbs: false, sendDefaultPii: false });

  const url = 'https://api.example.com/oauth/token';
  const trail = { category: 'http', data: { url, 'http.query': 'password=secret', 'http.fragment': 'secret' } };
  const event = { type: undefined, message: `Failed: ${url}?password=secret`, breadcrumbs: [trail] };
  expect(options?.beforeSend?.(event, {})).toEqual({
    message: `Failed: ${url}`,
    breadcrumbs: [{ category: 'http', data: { url } }],
  });
});

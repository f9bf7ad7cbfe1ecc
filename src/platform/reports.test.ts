import * as Sentry from '@sentry/react-native';
import { initReports } from './reports';

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));

test('no report holds the query of a request', async () => {
  initReports('https://key@reports.example.com/1');
  await new Promise(setImmediate);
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

/*
 * Tries releaseFaults on a complete iOS release of one edition with a few variables changed, then
 * loads the real settings to see that the table of needed names covers their fallbacks.
 */
import { needed, releaseFaults } from './releaseSettings';

const GIVEN = 'https://gym.example';
/**
 * Names that are no address, such as VIMEO_TOKEN, get one too, since for them it only matters that
 * they are filled.
 */
const forAll = Object.fromEntries(Object.keys(needed).map((name) => [`EXPO_PUBLIC_${name}`, GIVEN]));
const marvo = {
  ...forAll,
  BUNDLE_IDENTIFIER: 'com.marvo.app',
  EXPO_PUBLIC_CLIENT_ID_IOS: '7',
  EXPO_PUBLIC_CLIENT_SECRET_IOS: 'secret',
};

test.each([
  ['all that it needs', 'ios', {}, []],
  ['another edition’s address missing', 'ios', { EXPO_PUBLIC_BRP_API_URL: '' }, []],
  ['no edition', 'ios', { BUNDLE_IDENTIFIER: undefined }, ['BUNDLE_IDENTIFIER']],
  ['no client', 'android', {}, ['EXPO_PUBLIC_CLIENT_ID_ANDROID', 'EXPO_PUBLIC_CLIENT_SECRET_ANDROID']],
  [
    'an address missing, and three open ones',
    'ios',
    {
      EXPO_PUBLIC_API_URL: '',
      EXPO_PUBLIC_WEB_URL: 'http://gym.example',
      EXPO_PUBLIC_CHAIN_SITE_URL_SE: 'gym.example',
      UPDATES_URL: 'http://gym.example',
    },
    ['EXPO_PUBLIC_API_URL', 'EXPO_PUBLIC_WEB_URL', 'EXPO_PUBLIC_CHAIN_SITE_URL_SE', 'UPDATES_URL'],
  ],
])('a release with %s', (_, system, changes, names) => {
  const faults = releaseFaults({ ...marvo, ...changes }, system);
  // A fault begins with its variable's name; the missing ones come before the open ones.
  expect(faults.map((fault) => fault.split(' ')[0])).toEqual(names);
});

test('with all that is needed, no setting leads to the sandbox or to a stand-in', () => {
  // The settings read the environment while their module loads, so it is filled first and a fresh
  // copy is required after.
  Object.assign(process.env, forAll);
  jest.isolateModules(() => {
    const { sandboxUrl, ...settings } = (require('./settings') as typeof import('./settings')).settings;
    const values = Object.entries(settings).filter(([, value]) => /localhost|example\.com/.test(JSON.stringify(value)));
    expect(values).toEqual([]);
  });
});

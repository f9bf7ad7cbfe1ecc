/*
 * Checks the scan of a door code, from the member's position to the answer shown, against a
 * sandbox that records requests and takes rules for its responses. Each scan uses a signed-in
 * store and English texts. The tests compare the answer with the requests made: which position
 * went along, and whether the check-in event followed. The failing cases cover refusals by the
 * server, a cut connection, and a location that is refused, switched off or imprecise.
 */
import { playEdition } from '@test/device';
import { sandbox } from '@test/sandbox';

playEdition('fendra');

const OLD_TOWN = 'door-101-birch';

async function scan(code: string) {
  // Imported during the scan, because imports at the top would load these modules before
  // playEdition has run.
  const { signedInStore } = await import('@test/store');
  const { openDoor } = await import('./door');
  await (await import('@/i18n/strings')).setLocale('en');
  return (await signedInStore()).dispatch(openDoor(code));
}

test('the door opens for a member who stands before it, which earns points', async () => {
  expect(await scan(OLD_TOWN)).toEqual({ hasOpened: true, title: 'Welcome in!' });
  expect(await sandbox.requests('opendoor')).toMatchObject([
    { form: { code: OLD_TOWN, latitude: '59.32', longitude: '18.07' } },
  ]);
  expect(await sandbox.requests('gqlevent')).toMatchObject([
    { form: { event: 'Explore', json_body: '{"type":"qrCheckIn"}' } },
  ]);
});

const ofError = (code: number, message?: string) => ({
  status: 400,
  body: { status: 'error', error: { code, message } },
});

// The error code decides the title: 8101 and 8102 have texts of their own, 8000 puts the server's
// words under "Failed", and another code such as 17 puts them under "Oh no!".
test.each([
  ['no door of the chain', ofError(8101, 'No'), 'Failed', 'The QR code is not valid, please use another!'],
  ['a member under age', ofError(8102, 'No'), 'Failed', 'You need to be 15 years or older'],
  ['a refusal in its own words', ofError(8000, 'Your card has run out.'), 'Failed', 'Your card has run out.'],
  ['any other error with words', ofError(17, 'The lock is broken.'), 'Oh no!', 'The lock is broken.'],
  ['a cut connection', { drop: true }, 'Oh no!', 'Could not connect to the server'],
])('the door stays shut after %s, which earns nothing', async (_name, rule, title, text) => {
  await sandbox.rule({ path: 'opendoor', ...rule });
  expect(await scan('100 % door')).toEqual({ hasOpened: false, title, text: expect.stringContaining(text) });
  // The spaces and the percent sign must reach the server as they were scanned.
  expect(await sandbox.requests('opendoor')).toMatchObject([{ form: { code: '100 % door' } }]);
  expect(await sandbox.requests('gqlevent')).toEqual([]);
});

const PRECISE_ONLY = 'The door only opens with your precise location. Allow it in the settings.';

// Each row gives the permission that the phone reports, whether its location services are on, the
// text shown, and whether only the settings help.
test.each([
  ['says no', { granted: false, canAskAgain: true }, true, 'You need to approve location services!', false],
  ['has said no for good', { granted: false, canAskAgain: false }, true, 'Location services revoked', true],
  // An iPhone then says that this app was refused.
  ['has turned GPS off', { granted: false }, false, 'GPS turned off, enable it to be able to open door', false],
  ['lets an iPhone tell roughly', { granted: true, ios: { accuracy: 'reduced' } }, true, PRECISE_ONLY, true],
  ['lets Android tell roughly', { granted: true, android: { accuracy: 'coarse' } }, true, PRECISE_ONLY, true],
])('no door is asked to open for a member who %s', async (_name, permission, isOn, text, needsSettings) => {
  const location = jest.mocked(await import('expo-location'));
  location.getForegroundPermissionsAsync.mockResolvedValue(permission as never);
  location.requestForegroundPermissionsAsync.mockResolvedValue(permission as never);
  location.hasServicesEnabledAsync.mockResolvedValue(isOn);
  expect(await scan(OLD_TOWN)).toEqual({ hasOpened: false, title: 'Failed', text, needsSettings });
  expect(await sandbox.requests('opendoor')).toEqual([]);
});

test('indoors, where the phone finds no position, the door opens with the one from the way there', async () => {
  const location = jest.mocked(await import('expo-location'));
  location.getForegroundPermissionsAsync.mockResolvedValue({ granted: true } as never);
  location.hasServicesEnabledAsync.mockResolvedValue(true);
  location.getCurrentPositionAsync.mockRejectedValue(new Error('Unavailable'));
  const fromTheWay = { coords: { latitude: 59.32, longitude: 18.07 } } as never;
  // Gives the earlier position only to a call that accepts one up to 300,000 ms, or five minutes,
  // old. This way the test also pins the age that is asked for.
  location.getLastKnownPositionAsync.mockImplementation(async (wish) => (wish?.maxAge === 300_000 ? fromTheWay : null));
  expect(await scan(OLD_TOWN)).toMatchObject({ hasOpened: true });
});

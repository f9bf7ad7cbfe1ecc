/*
 * Plays the dialogs on a mocked phone, whose `alerts` list holds what is open. The tests ask or
 * tell something, press buttons by their label, and check both the alerts that remain and the
 * answers that arrive. Answers come through promises, so the tests wait for them, or for a turn of
 * the event loop, before they count. The Android tests put their own version in place of
 * `Alert.alert` where they need alerts to replace or cover each other, and set `AppState` by hand.
 */
import { phone, pressAlertButton } from '@test/device';
import { Alert, AppState, Platform } from 'react-native';
import { endSession } from '@/api/session';
import { confirm, showConnectionError, showMessage, wantsRetry } from './dialogs';

// Puts back `Date.now`, `Alert.alert` and `Platform.OS`. The assigned `AppState.currentState` is
// not covered, so a test that sets it to "background" ends up calling `returnToApp`.
afterEach(() => jest.restoreAllMocks());

/**
 * A timer fires after the promise callbacks that are already waiting, so a whole chain of `then`s
 * has run by its end.
 */
const eventTurn = () => new Promise((resolve) => setTimeout(resolve));

test('a question resolves to its answer, but never once the member has signed out', async () => {
  const answered = jest.fn();
  const ask = () => void confirm('Delete?', 'Weight', { yes: 'Delete' }).then(answered);
  ask();
  pressAlertButton('Delete');
  ask();
  pressAlertButton('Cancel');
  await eventTurn();
  expect(answered.mock.calls).toEqual([[true], [false]]);

  ask();
  endSession();
  expect(phone.alerts).toMatchObject([{ title: 'Delete?', message: 'Weight' }]);
  pressAlertButton('Delete');
  await eventTurn();
  expect(answered).toHaveBeenCalledTimes(2);
});

test('a double tap is asked once, and only the first of the two goes ahead', async () => {
  const answered = jest.fn();
  for (const tap of [1, 2]) void confirm('Delete?').then((isSure) => answered(tap, isSure));
  expect(phone.alerts).toHaveLength(1);
  pressAlertButton('Yes');
  await eventTurn();
  // "Yes" was pressed, yet the second tap gets false, so a caller that acts on true acts once.
  expect(answered.mock.calls).toEqual([
    [1, true],
    [2, false],
  ]);
});

test('what fails together shares one question, and each gets its answer', async () => {
  showMessage('Failed', 'No connection');
  const answers = Promise.all([wantsRetry('No connection'), wantsRetry('No connection')]);
  pressAlertButton('OK');
  pressAlertButton('Retry');
  expect(await answers).toEqual([true, true]);
  expect(phone.alerts).toEqual([]);

  // Left open by the member before.
  void wantsRetry('No connection');
  endSession();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  // The session's end has emptied `openRetries`. Otherwise this would join the old promise, which
  // never ends, and wait forever.
  const next = wantsRetry('No connection');
  pressAlertButton('Cancel');
  pressAlertButton('Retry');
  expect(await next).toBe(true);
});

test('an open connection error hides only its like', () => {
  for (const text of ['Messages', 'Friends', 'Messages']) showConnectionError(text);
  expect(phone.alerts).toMatchObject([{ message: 'Messages' }, { message: 'Friends' }]);
});

const returnToApp = () => {
  // The state changes before the listeners hear of it, so one that reads `currentState` finds the
  // app active.
  Object.assign(AppState, { currentState: 'active' });
  for (const [, report] of jest.mocked(AppState.addEventListener).mock.calls) report('active');
};

test('on Android, which drops an open alert for a newer one or with its activity, it comes back', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let drop: (() => void) | undefined;
  jest.spyOn(Alert, 'alert').mockImplementation((title, message, buttons, options) => {
    // The open alert leaves the list and its dismissal is reported before the newer one takes its
    // place. With an empty list `shift` gives undefined, and nothing is reported.
    if (phone.alerts.shift()) drop?.();
    phone.alerts.push({ title, message, buttons } as never);
    drop = options?.onDismiss;
  });
  const wants = wantsRetry('Your workout');
  showMessage('Done');
  await eventTurn();
  expect(phone.alerts).toMatchObject([{ title: 'Done' }]);
  pressAlertButton('OK');

  Object.assign(AppState, { currentState: 'background' });
  phone.alerts.length = 0;
  // The alert went with its activity, but nothing may be shown again until the app is active.
  drop?.();
  await eventTurn();
  expect(phone.alerts).toEqual([]);
  returnToApp();
  await eventTurn();
  pressAlertButton('Retry');
  expect(await wants).toBe(true);
});

test('on Android, where alerts that come at once lie over each other, the lower one comes back once', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const drops: ((() => void) | undefined)[] = [];
  jest.spyOn(Alert, 'alert').mockImplementation((title, message, buttons, options) => {
    phone.alerts.push({ title, message, buttons } as never);
    drops.push(options?.onDismiss);
  });
  showMessage('Not saved');
  showMessage('No connection');
  const lower = phone.alerts.shift();
  pressAlertButton('OK');
  // It takes the place of the lower one, which Android tells of.
  expect(phone.alerts).toMatchObject([{ title: lower?.title }]);
  // The dismissal of the lower alert is reported late, when its replacement is already open, and
  // must not bring a second one.
  drops[0]?.();
  await eventTurn();
  expect(phone.alerts).toHaveLength(1);
  pressAlertButton('OK');
});

test('on Android, which loses an alert that comes while the app is left, it waits for the return', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  Object.assign(AppState, { currentState: 'background' });
  showMessage('Not saved');
  expect(phone.alerts).toEqual([]);
  returnToApp();
  await eventTurn();
  expect(phone.alerts).toMatchObject([{ title: 'Not saved' }]);
});

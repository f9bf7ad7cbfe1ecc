/*
 * Checks what becomes of unfinished work when the service ends a session: it returns to the same
 * member, is dropped for another, and isn't kept at all for someone unknown. The tests run the
 * real store against a sandbox service and a simulated phone. signedOutWhileSaving prepares a
 * workout, a draft and a payment, and refuseRenewal then forces the sign-out; each test goes on
 * with a new sign-in.
 */
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import type { Rule } from '../../../sandbox/core/traffic';
import { BRP_ORDER_MADE } from '../booking/brp/reducer';
import { setWorkoutAsCurrent } from '../logging/currentWorkout';
import { completeExercise, newWorkoutFormat, putWorkoutTemplateInState } from '../player/actions';
import { saveActiveWorkout } from '../player/saves';
import { logout } from '../signIn/actions';
import { login } from '../signIn/signIn';
import type { AppStore } from '../store';

const strength = { type: 'strength', activity: 'Strength' } as const;

const payment = { order: 5, name: 'Five trainings', state: 'doubted', left: 299500 } as const;

/**
 * Expired tokens make the next request ask for new ones, and the rule has that refused, which
 * signs the member out.
 */
async function refuseRenewal({ dispatch, getState }: AppStore) {
  await sandbox.expireTokens();
  await sandbox.rule({ path: 'oauth/token', status: 400, body: { error: 'invalid_grant' } });
  // Not awaited, as the test waits for the sign-out that this save sets off.
  void dispatch(saveActiveWorkout(7));
  await eventually(() => expect(getState().auth.isLoggedIn).toBe(false));
  // The slice itself is empty now, so a workout found after the next sign-in must have been kept
  // elsewhere.
  expect(getState().home.activeWorkouts).toEqual({});
}

/** A member whose renewal is refused just as they save a workout, perhaps for the second time. */
async function signedOutWhileSaving(firstTry?: Rule) {
  const store = await signedInStore();
  store.dispatch(BRP_ORDER_MADE(payment));
  const set = { type: 'exercise', data: { exercise_id: 9 } } as const;
  store.dispatch(putWorkoutTemplateInState({ ...strength, template_id: 7, title: 'Legs', workout_order: [set, set] }));
  store.dispatch(newWorkoutFormat(7));
  // Ticks off the first of the two sets, so that a workout restored with its progress differs from
  // one begun anew.
  store.dispatch(completeExercise(7, 0, true, true));
  store.dispatch(setWorkoutAsCurrent({ title: 'A draft' }));
  // Data outside the store, to see whether the phone's own storage is erased along with a change
  // of member.
  phone.storage.set('EXERCISE_DATA', '[{"id":"squat","data":[]}]');

  if (firstTry) {
    // The rule applies to a save before the sign-out, so the later one is a second try of the same
    // workout.
    await sandbox.rule(firstTry);
    await store.dispatch(saveActiveWorkout(7));
  }
  await refuseRenewal(store);
  return store;
}

test('a sign-out by the service says so, and keeps the workout in progress, tick by tick, the draft and a payment', async () => {
  const { dispatch, getState } = await signedOutWhileSaving();
  expect(phone.alerts).toMatchObject([{ title: 'You have been logged out' }]);
  await dispatch(login('demo@example.com', 'demo-password'));
  const { brp, home, training } = getState();
  expect(brp.orders).toEqual([payment]);
  expect(home.activeWorkouts[7]?.workout).toMatchObject([{ completed: true }, { completed: false }]);
  expect(training.currentWorkout?.title).toBe('A draft');
  expect(await dispatch(saveActiveWorkout(7))).toMatchObject({ title: 'Legs' });
  expect(phone.storage.has('EXERCISE_DATA')).toBe(true);
});

test('a workout whose answer was lost before the sign-out is stored once', async () => {
  // The service handles this save, but its answer is dropped, so the app can't know that it
  // worked.
  const { dispatch } = await signedOutWhileSaving({ method: 'POST', path: 'v5/workout', drop: true, afterwards: true });
  await dispatch(login('demo@example.com', 'demo-password'));
  expect(await dispatch(saveActiveWorkout(7))).toMatchObject({ title: 'Legs' });
  const saves = await sandbox.requests('POST .*v5/workout');
  // Two saves are on record although three were tried. The first creates the workout and has no
  // id; the one after the new sign-in names an id, so it isn't stored a second time.
  expect(saves.map(({ form }) => 'id' in JSON.parse(form.object ?? ''))).toEqual([false, true]);
});

test('another member finds nothing of it, nor do they themselves afterwards', async () => {
  const { dispatch, getState } = await signedOutWhileSaving();
  await dispatch(login('new@example.com', 'demo-password'));
  // The erasing is started without being awaited, so it may end after the sign-in does.
  await eventually(() => expect(phone.storage.has('EXERCISE_DATA')).toBe(false));
  // The first member comes back to make sure that the work was dropped, not just hidden from the
  // other one.
  await dispatch(login('demo@example.com', 'demo-password'));
  expect(getState().home.activeWorkouts).toEqual({});
  expect(getState().training.currentWorkout).toBeNull();
  expect(getState().brp.orders).toEqual([]);
});

test('what someone leaves whose record never came goes to nobody', async () => {
  const store = await signedInStore();
  const { dispatch, getState } = store;
  await dispatch(logout());
  // Keeps the member's record from loading, so the sign-in works but nobody is known to be behind
  // it.
  await sandbox.rule({ path: 'v[0-9]+/user/me$', status: 500, times: 9 });
  await dispatch(login('new@example.com', 'demo-password'));
  expect(getState().home.user.id).toBeUndefined();
  dispatch(putWorkoutTemplateInState({ ...strength, template_id: 7, title: 'Legs', workout_order: [] }));
  dispatch(newWorkoutFormat(7));
  await refuseRenewal(store);
  // Lifts the rules, or the next member's record would fail as well.
  await sandbox.reset();
  await dispatch(login('demo@example.com', 'demo-password'));
  // Shows that this member is known, so the empty list below isn't just due to a record that
  // failed to load.
  expect(getState().home.user.id).toBeDefined();
  expect(getState().home.activeWorkouts).toEqual({});
});

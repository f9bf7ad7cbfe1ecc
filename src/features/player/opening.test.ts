import { mountApp } from '@test/app';
import { phone, pressAlertButton } from '@test/device';
import { demoTemplateIds } from '../../../sandbox/workouts/demoIds';

const templateId = demoTemplateIds.fullBody;

async function openPlayer() {
  const { screen, actions, path, store } = await mountApp('pelno', { entry: 'player' });
  const { fireEvent, waitFor } = await import('@testing-library/react-native/pure');
  // Waits up to ten seconds for the control, as the first screen may still be loading. nth counts
  // from 0 among controls with the same role and name.
  const press = async (role: string, name: string | RegExp, nth = 0) => {
    const control = (await screen.findAllByRole(role, { name }, { timeout: 10_000 }))[nth];
    if (control) await fireEvent.press(control);
  };
  // Waits until the texts of both the player and the finished page are gone, or the search for
  // 'Exercises' could find the screen that is just closing.
  const reopen = async () => {
    actions.pop();
    await waitFor(() => expect(screen.queryByText(/Exercises|Nice work/)).toBeNull());
    actions.performWorkoutList({ templateId });
    await screen.findByText('Exercises');
    expect(path()).toBe('performWorkoutList');
  };
  // Uses a query that returns an empty list, so no ticks count as 0 and do not throw.
  const ticks = () => screen.queryAllByRole('checkbox', { checked: true }).length;
  return { screen, press, reopen, ticks, waitFor, actions, path, store };
}

test('only a workout with a completed item is offered for resuming, and a restart forgets it', async () => {
  const { screen, press, reopen, ticks, waitFor } = await openPlayer();
  await press('button', 'Increase: reps');
  await reopen();
  // A changed number alone is not worth a question: no alert comes, and the field is back at the
  // planned 10.
  expect(phone.alerts).toEqual([]);
  expect(screen.getByLabelText('reps').props.value).toBe('10');
  // reopen passes no isVideoModeAvailable, which the scene takes as false, so the button is
  // missing.
  expect(screen.queryByRole('button', { name: 'Full-screen mode' })).toBeNull();

  await press('checkbox', 'Done: Squat');
  await reopen();
  // The tick still stands while the question is open; it goes only once 'Restart' is chosen.
  expect(ticks()).toBe(1);
  pressAlertButton('Restart');
  await waitFor(() => expect(ticks()).toBe(0));
});

test('the phone stays awake in the player and turns in its video mode, and neither outlasts the screen', async () => {
  const { press, actions, waitFor } = await openPlayer();
  // The wake lock belongs to the player as a whole, but turning is allowed only after the video
  // mode is entered.
  await waitFor(() => expect(phone).toMatchObject({ wakeLocks: 1, canRotate: false }), { timeout: 10_000 });
  await press('button', 'Full-screen mode');
  await waitFor(() => expect(phone.canRotate).toBe(true));

  actions.pop();
  await waitFor(() => expect(phone).toMatchObject({ wakeLocks: 0, canRotate: false }));
});

test('the video mode waits behind another page, and goes on behind the text of an exercise', async () => {
  const { press, actions, path, store, waitFor } = await openPlayer();
  const isPlaying = () => store.getState().home.activeWorkouts[templateId]?.isPlaying;
  await press('button', 'Full-screen mode');
  await waitFor(() => expect(isPlaying()).toBe(true));
  // An empty exercise is enough, since the lightbox has a default or a check for each field that
  // it reads.
  actions.exercise_lightbox({ exercise: {} });
  await waitFor(() => expect(path()).toContain('exercise_lightbox'));
  expect(isPlaying()).toBe(true);
  actions.pop();
  await waitFor(() => expect(path()).not.toContain('exercise_lightbox'));
  expect(isPlaying()).toBe(true);

  actions.exercise_lightbox({ exercise: {} });
  await waitFor(() => expect(path()).toContain('exercise_lightbox'));
  // The chat is opened on top of the lightbox, so the pause must also come when the player is two
  // pages down.
  actions.chat({ userId: 3 });
  await waitFor(() => expect(isPlaying()).toBe(false));
});

test('a saved workout that was left by the system starts afresh, and offers its sets as the last ones', async () => {
  const { screen, press, reopen, ticks } = await openPlayer();
  await press('button', 'Increase: kg');
  await press('checkbox', 'Done: Squat');
  await press('button', 'Save workout');
  await screen.findByText('Nice work!', {}, { timeout: 10_000 });

  await reopen();
  // Unlike a workout left half done, a saved one brings no question and no ticks.
  expect([phone.alerts, ticks()]).toEqual([[], 0]);
  // The button names the set as it was saved, with the raised weight, and pressing it fills that
  // weight in.
  await press('button', '10 x 41 kg');
  await screen.findByDisplayValue('41');
});

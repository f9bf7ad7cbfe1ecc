/*
 * Mounts the whole app with chosen registry screens swapped for one that throws, and checks that
 * the tabs, going back and retrying still work around it. The swapped screen has two independent
 * faults: a flag that `mend` clears, and measure points in the store, which outlast a plain
 * redraw. The test clears the first fault and then causes the second, so that both stages of the
 * retry in `RegisteredScreen` are reached.
 */
import { mountApp } from '@test/app';
import { playEdition } from '@test/device';
import { eventually } from '@test/store';
import { MEASUREPOINTS_LOADED } from '@/store/me/measurements/reducer';
import type { ScreenName } from '../registry/registry';

/** Mounts the app with screens that throw until they are mended, and for as long as the store holds something odd. */
async function mountWithBroken(...names: ScreenName[]) {
  playEdition('pelno');
  const registry = await import('../registry/registry');
  const { fireEvent } = await import('@testing-library/react-native/pure');
  const { useAppSelector } = await import('@/store/hooks');
  let broken = true;
  const Screen = () => {
    const isOdd = useAppSelector((state) => state.home.measurePoints.length > 0);
    if (broken || isOdd) throw new Error('Thrown on purpose');
    return null;
  };
  const entry = async () => Screen;
  // Taken before the spy is installed. Looked up on `registry` inside the mock, it would be the
  // mock itself and call itself without end.
  const { screenEntry } = registry;
  jest.spyOn(registry, 'screenEntry').mockImplementation((name) => (names.includes(name) ? entry : screenEntry(name)));
  const app = await mountApp('pelno', { who: 'demo' });
  const { screen } = app;
  return {
    ...app,
    mend: () => {
      broken = false;
    },
    notices: () => screen.queryAllByText('Something went wrong on this page').length,
    press: async (name: string, role = 'button') => fireEvent.press(await screen.findByRole(role, { name })),
  };
}

test('a screen that throws takes down only itself, and offers the ways on', async () => {
  const errors = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { actions, path, notices, press, mend, screen, store } = await mountWithBroken(
    'Training',
    'InfoLightbox',
    'Blank',
  );
  const shows = (route: string, count: number) =>
    eventually(() => expect([path(), notices()]).toEqual([route, count]), 20_000);

  await shows('tabs/training/trainingStart', 1);
  expect(screen.queryByRole('button', { name: 'Go back' })).toBeNull();
  await press('Challenges', 'tab');
  await shows('tabs/challenges/challenges/ChallengesActiveView', 0);

  for (const open of [() => actions.info_lightbox({ data: { text: '' } }), () => actions.blank()]) {
    open();
    await eventually(() => expect(notices()).toBe(1));
    await press('Go back');
    await shows('tabs/challenges/challenges/ChallengesActiveView', 0);
  }

  await press('My training', 'tab');
  await shows('tabs/training/trainingStart', 1);
  mend();
  await press('Retry');
  await shows('tabs/training/trainingStart', 0);

  // The flag is already cleared, so only the store breaks the screen now. The next press is the
  // second retry of the same mounted screen, which reloads the state and so empties the measure
  // points.
  store.dispatch(MEASUREPOINTS_LOADED([{ id: 1, name: 'Waist' }]));
  await shows('tabs/training/trainingStart', 1);
  await press('Retry');
  await shows('tabs/training/trainingStart', 0);
  // The reload must drop the odd data without signing the user out.
  expect(store.getState().auth.isLoggedIn).toBe(true);
  errors.mockRestore();
});

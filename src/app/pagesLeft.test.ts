import { mountApp } from '@test/app';
import { phone, pressAlertButton } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually } from '@test/store';
import { demoEntryIds } from '../../sandbox/diary/demoIds';
import { demoSocialIds } from '../../sandbox/social/demoIds';

const START = 'tabs/training/trainingStart/Overview';

const slow = { timeout: 20_000 };

/** For what would follow an answer. */
const aMoment = () => new Promise((resolve) => setTimeout(resolve, 100));

async function start() {
  const app = await mountApp('pelno', { who: 'demo' });
  const reaches = (path: string) => eventually(() => expect(app.path()).toBe(path));
  await reaches(START);
  return { ...app, reaches };
}

const entry = { notation: { type: 'workout', data: { id: demoEntryIds.friendWorkout } } } as const;

test.each([
  ['friend', { userId: 3 }, 'v\\d/user/3'],
  ['notation', entry, 'v6/workout'],
  ['stream_item', { id: demoSocialIds.post }, 'v5/streamitem/\\d+'],
] as const)(
  'a load that fails is told on its own page, and no longer once that was left: %s',
  async (name, params, path) => {
    const { actions, reaches } = await start();
    // The page is the first that its navigator shows, and is drawn before that can be asked for it.
    const open = () => actions.navbar({ screen: 'notifications', params: { screen: name, params } } as never);
    await sandbox.rule({ path, status: 500, delayMs: 400 });
    open();
    await eventually(async () => expect(await sandbox.requests(path)).toMatchObject([{ status: null }]));
    actions.pop();
    await reaches(START);
    await eventually(async () => expect(await sandbox.requests(path)).toMatchObject([{ status: 500 }]));
    await aMoment();
    expect(phone.alerts).toEqual([]);

    await sandbox.rule({ path, status: 500 });
    open();
    await eventually(() => expect(phone.alerts).toHaveLength(1));
    pressAlertButton();
    await reaches(START);
  },
);

test('what a request opens at its end waits on its own page, or stays closed', async () => {
  const { actions, reaches, screen, store } = await start();
  const { strings } = await import('@/i18n/strings');
  const { joinCampaignChallenge } = await import('@/store/challenges/campaign');
  const { fireEvent } = await import('@testing-library/react-native/pure');
  actions.campaignChallenge();
  await reaches('tabs/training/campaignChallenge');
  const joining = store.dispatch(joinCampaignChallenge());
  actions.pop();
  await reaches(START);
  expect(await joining).toBe(true);
  await aMoment();
  await reaches(START);

  const params = { screen: 'accept_workout', params: { id: demoSocialIds.copyRequest } };
  actions.navbar({ screen: 'notifications', params });
  await fireEvent.press(await screen.findByText(strings('workout.accept'), {}, slow));
  actions.chat({ userId: 2 });
  await reaches('chat');
  await eventually(async () => expect(await sandbox.requests('POST .*copyrequest')).toMatchObject([{ status: 200 }]));
  await aMoment();
  const ready = strings('workout.workout_ready_run');
  expect(screen.queryByText(ready, { includeHiddenElements: true })).toBeNull();
  actions.pop();
  await screen.findByText(ready, {}, slow);
});

test('a page whose save has worked closes beneath whatever has come on top, and no other does', async () => {
  const { actions, reaches, store, navigationRef } = await start();
  const { saveImageNotation } = await import('@/store/logging/saveImages');
  const { isScreenOpen } = await import('@/navigation/AppNavigation');
  actions.imageNotation();
  await reaches('imageNotation');
  const editor = navigationRef.getCurrentRoute()?.key ?? '';
  await sandbox.rule({ path: 'v3/image', delayMs: 400 });
  const saving = store.dispatch(saveImageNotation([], 'Lake', '', '2026-05-20'));
  actions.chat({ userId: 2 });
  await reaches('chat');
  expect(await saving).toBe(true);
  await eventually(() => expect(isScreenOpen(editor)).toBe(false));
  await reaches('chat');
  actions.pop();
  await reaches(START);
});

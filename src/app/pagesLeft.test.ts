/*
 * Runs the app against the sandbox server and leaves pages while their requests are still under
 * way. Alerts, follow-up pages and closing must stay with the page that caused them, and must not
 * reach the one the user has moved on to. Each test starts from `start`, holds an answer back or
 * moves on at once, and then compares the navigation path, the alerts and the open routes.
 */
import { mountApp } from '@test/app';
import { phone, pressAlertButton } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually } from '@test/store';
import { demoEntryIds } from '../../sandbox/diary/demoIds';
import { demoSocialIds } from '../../sandbox/social/demoIds';

/**
 * The last part comes from the training screen's own navigator, so reaching this path also shows
 * that the screen has been drawn.
 */
const START = 'tabs/training/trainingStart/Overview';

const slow = { timeout: 20_000 };

/** For what would follow an answer. */
const aMoment = () => new Promise((resolve) => setTimeout(resolve, 100));

/**
 * Waits for the start page before handing over, so that later actions begin from a settled path.
 */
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
    // The delay leaves 400 ms in which the page can be closed before the failure arrives.
    await sandbox.rule({ path, status: 500, delayMs: 400 });
    open();
    // A null status means that the request has come in but is still unanswered. Popping earlier
    // could leave the page before it had asked for anything.
    await eventually(async () => expect(await sandbox.requests(path)).toMatchObject([{ status: null }]));
    actions.pop();
    await reaches(START);
    // The request does run to its failure after the page has gone, so the empty alert list below
    // isn't owed to a missing answer.
    await eventually(async () => expect(await sandbox.requests(path)).toMatchObject([{ status: 500 }]));
    await aMoment();
    expect(phone.alerts).toEqual([]);

    // The same failure with the page still open: now there must be exactly one alert, and
    // dismissing it leads back to the start page.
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
  // Not awaited, so that the page is left while the join is still running.
  const joining = store.dispatch(joinCampaignChallenge());
  actions.pop();
  await reaches(START);
  // Joining succeeds even though its page was left. Only the page it would have opened next must
  // stay away.
  expect(await joining).toBe(true);
  await aMoment();
  await reaches(START);

  const params = { screen: 'accept_workout', params: { id: demoSocialIds.copyRequest } };
  actions.navbar({ screen: 'notifications', params });
  await fireEvent.press(await screen.findByText(strings('workout.accept'), {}, slow));
  // Covers the workout page right after the press, so that the answer finds another page on top.
  actions.chat({ userId: 2 });
  await reaches('chat');
  await eventually(async () => expect(await sandbox.requests('POST .*copyrequest')).toMatchObject([{ status: 200 }]));
  await aMoment();
  const ready = strings('workout.workout_ready_run');
  // Hidden elements count too, so the result may not even be drawn beneath the chat.
  expect(screen.queryByText(ready, { includeHiddenElements: true })).toBeNull();
  // Once the chat has gone, the waiting result appears on the page that asked for it.
  actions.pop();
  await screen.findByText(ready, {}, slow);
});

type Actions = Awaited<ReturnType<typeof start>>['actions'];

/**
 * Each of these pairs an action with the path it should lead to, so that the table below can
 * combine a page that saves with one that opens over it.
 */
const sheet = { path: 'imageNotation', open: (actions: Actions) => actions.imageNotation() };
const chat = { path: 'chat', open: (actions: Actions) => actions.chat({ userId: 2 }) };
const first = {
  path: 'navbar/notifications/createGroup',
  open: (actions: Actions) => actions.navbar({ screen: 'notifications', params: { screen: 'createGroup' } } as never),
};
const second = {
  path: 'navbar/notifications/stream_item',
  open: (actions: Actions) => actions.stream_item({ id: demoSocialIds.post }),
};

// What would take along what has come on top waits until that has gone.
test.each([
  ['a sheet', 'android', sheet, chat, 'at once'],
  ['a sheet', 'ios', sheet, chat, 'at its return'],
  ["a stack's first page", 'android', first, second, 'at its return'],
] as const)('a page whose save has worked closes, and no other does: %s, on %s', async (_, os, page, over, closes) => {
  const { actions, reaches, screen, store, navigationRef } = await start();
  const { Platform } = await import('react-native');
  jest.replaceProperty(Platform, 'OS', os);
  const { saveImageNotation } = await import('@/store/logging/saveImages');
  const { isScreenOpen } = await import('@/navigation/AppNavigation');
  page.open(actions);
  await reaches(page.path);
  // What was typed has been saved, so nothing asks about it.
  if (page === first) {
    const { strings } = await import('@/i18n/strings');
    const { fireEvent } = await import('@testing-library/react-native/pure');
    await fireEvent.changeText(await screen.findByLabelText(strings('social.group_name'), {}, slow), 'Rowers');
  }
  // Names this one opened instance of the page. It is read before the other page opens, since the
  // current route is a different one after that.
  const key = navigationRef.getCurrentRoute()?.key ?? '';
  // Holds the save back long enough for the other page to open over the one that saves.
  await sandbox.rule({ path: 'v3/image', delayMs: 400 });
  const saving = store.dispatch(saveImageNotation([], 'Lake', '', '2026-05-20'));
  over.open(actions);
  await reaches(over.path);
  expect(await saving).toBe(true);
  await aMoment();
  // Whether or not the saving page has closed beneath, the page on top must still be there.
  await reaches(over.path);
  expect(isScreenOpen(key)).toBe(closes === 'at its return');
  // One pop is enough in every case. A page closed at once is no longer beneath, and one that
  // waited closes itself as soon as it is returned to.
  actions.pop();
  await reaches(START);
});

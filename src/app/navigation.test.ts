/*
 * Drives the whole mounted app and checks where navigation ends up: which navigator takes a route,
 * what lies beneath it, and what going back uncovers. Most tests begin with `start`, fire actions
 * and wait for the path of nested routes, such as `tabs/training/friend`, to match. The waiting
 * matters, since screens and state settle after an action has returned. Counts of the root's
 * routes show whether modal screens were closed rather than left beneath.
 */
import { mountApp } from '@test/app';
import { playEdition } from '@test/device';
import { eventually } from '@test/store';
import { demoChallengeIds } from '../../sandbox/challenges/demoIds';
import { demoSocialIds } from '../../sandbox/social/demoIds';

/**
 * Waiting for the first screen gives each test that uses this the same known place to begin.
 * `params` is a function because the current route changes: it reads the parameters at each call.
 */
async function start() {
  const app = await mountApp('pelno', { who: 'demo' });
  const reaches = (path: string) => eventually(() => expect(app.path()).toBe(path));
  await reaches('tabs/training/trainingStart/Overview');
  return { ...app, reaches, params: () => app.navigationRef.getCurrentRoute()?.params };
}

// Two tests spy on `console.error`, and one of them silences it, which must not carry over into
// the next.
afterEach(() => jest.restoreAllMocks());

test('the innermost navigator that holds a route takes it', async () => {
  const { actions, reaches, params } = await start();

  // `shop` is a page here, though a tab in other editions; `challenges` is only held by the tab bar.
  actions.shop({ id: 1 });
  await reaches('tabs/training/shop');
  // The channel's own news.
  actions.news({ newsitem: { id: 1, title: 'New hours', content: '', publish_date: '', images: [], attachments: [] } });
  await reaches('tabs/training/news');
  actions.challenges();
  await reaches('tabs/challenges/challenges/ChallengesActiveView');
  // The same route lands in the stack that is in front: here the challenges tab, further down the
  // notifications.
  actions.challengeDetails({ challengeId: 1 });
  await reaches('tabs/challenges/challengeDetails');
  expect(params()).toEqual({ challengeId: 1 });

  actions.navbar({ screen: 'notifications' });
  await reaches('navbar/notifications/notificationsStart');
  actions.challengeDetails({ challengeId: 2 });
  await reaches('navbar/notifications/challengeDetails');
  // The caller passed no `isModal`; it is added inside the notifications, whereas the same route
  // in a tab kept just its `challengeId`.
  expect(params()).toEqual({ challengeId: 2, isModal: true });

  actions.chat({ userId: 2 });
  await reaches('chat');
});

test('what is asked for before there is a screen waits for the sign-in, and only the last of it is opened', async () => {
  // The edition has to be in place before the import below, because this test asks for routes
  // before it mounts the app.
  if (globalThis.testEdition !== 'pelno') playEdition('pelno');
  const { AppNavigation } = await import('@/navigation/AppNavigation');
  AppNavigation.navigateTo('chat', { userId: 2 });
  AppNavigation.navigateTo('friend', { userId: 3 });

  const { store, path } = await mountApp('pelno', { who: 'signedOut' });
  // Signed out, neither request has opened anything. `NavigationRoot` follows what waits once the
  // session is signed in, and by then `friend` has taken the place of `chat`.
  await eventually(() => expect(path()).toBe('login/start'));
  await store.dispatch((await import('@/store/signIn/signIn')).login('demo@example.com', 'demo-password'));
  await eventually(() => expect(path()).toBe('tabs/training/friend'));
});

test('a notification opens its target above another of its kind, also above one with tabs', async () => {
  const { actions, reaches } = await start();
  const { AppNavigation } = await import('@/navigation/AppNavigation');
  const { habit, outdoors } = demoChallengeIds;
  actions.challengeDetails({ challengeId: habit });
  await reaches('tabs/training/challengeDetails/Info');

  // The id as a string counts as the challenge already open, so this adds no screen. The stack is
  // then start, habit, outdoors, and two pops lead back to the start; a second habit would have
  // needed three.
  AppNavigation.openTarget('challengeDetails', { challengeId: String(habit) });
  AppNavigation.openTarget('challengeDetails', { challengeId: outdoors });
  actions.pop();
  await reaches('tabs/training/challengeDetails/Info');
  actions.pop();
  await reaches('tabs/training/trainingStart/Overview');
});

test('a notification opens its target above a chat that was opened from the inbox', async () => {
  const { actions, reaches } = await start();
  const { AppNavigation } = await import('@/navigation/AppNavigation');
  actions.navbar({ screen: 'notifications' });
  await reaches('navbar/notifications/notificationsStart');
  actions.chat({ userId: 2 });
  await reaches('chat');

  // The target opens among the notifications, which now lie above the chat. The pops show the
  // order: friend, then the inbox, then the chat, which was kept and not closed.
  AppNavigation.openTarget('friend', { userId: 3 });
  await reaches('navbar/notifications/friend');
  actions.pop();
  await reaches('navbar/notifications/notificationsStart');
  actions.pop();
  await reaches('chat');
});

test('a double tap that pushes opens one screen, and another member above it is another', async () => {
  const { actions, reaches, params } = await start();
  actions.push('friend', { userId: 2 });
  // Repeats the route and parameters on top, so it is dropped. Three pushes leave two screens, for
  // members 2 and 3, and the second pop is back at the start.
  actions.push('friend', { userId: 2 });
  actions.push('friend', { userId: 3 });
  await reaches('tabs/training/friend');
  actions.pop();
  await eventually(() => expect(params()).toEqual({ userId: 2 }));
  actions.pop();
  await reaches('tabs/training/trainingStart/Overview');
});

test('popTo goes back to an open route, also from a modal screen, and opens one that is not', async () => {
  const { actions, reaches, params, navigationRef } = await start();
  actions.challengeDetails({ challengeId: 1 });
  actions.campaignChallengeResults();
  actions.chat({ userId: 2 });
  await reaches('chat');

  // Closes both the chat at the root and the results above the challenge. The new parameters are
  // merged into the old, so `challengeId` 1 survives beside `isModal`.
  actions.popTo('challengeDetails', { isModal: false });
  await reaches('tabs/training/challengeDetails');
  expect(params()).toEqual({ challengeId: 1, isModal: false });
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);

  // This one is not open, so it is put above the challenge details, and it takes two pops to get
  // to the start.
  actions.popTo('campaignChallenge');
  await reaches('tabs/training/campaignChallenge');
  actions.pop();
  actions.pop();
  await reaches('tabs/training/trainingStart/Overview');
});

test('a modal screen reaches the tab beneath it, and the tabs never open twice', async () => {
  const { actions, reaches, navigationRef } = await start();
  actions.chat({ userId: 2 });
  await reaches('chat');
  actions.campaignChallenge();
  await reaches('tabs/training/campaignChallenge');

  actions.blank();
  await reaches('blank');
  // Asking for the tabs from a modal screen goes back to the ones already there. A second set
  // would make the root hold more than one route.
  actions.tabs({ screen: 'challenges' });
  await reaches('tabs/challenges/challenges/ChallengesActiveView');
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test('the comments that a card has loaded reach their own screen, which is open in another tab', async () => {
  const { actions, reaches, navigationRef } = await start();
  // Spied on but not silenced: an action that finds no navigator is reported through
  // `console.error`, so comments that missed their screen would show up here.
  const error = jest.spyOn(console, 'error');
  actions.comments({ id: demoSocialIds.post, parentType: 'stream_comment' });
  await reaches('tabs/training/comments');
  actions.tabs({ screen: 'social' });
  await eventually(() => {
    // The path down is the tabs, the first tab, then its stack, whose last route is the comments
    // screen. It is read from the root because another tab is in front by now.
    const training = navigationRef.getRootState()?.routes[0]?.state?.routes[0]?.state;
    expect(training?.routes.at(-1)?.params).toHaveProperty('comments.2.comment', expect.any(String));
  });
  expect(error).not.toHaveBeenCalled();
});

test('a route that nobody holds is reported and changes nothing', async () => {
  const { actions, path } = await start();
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  // There is nothing to go back to, and that is not reported. The exact list of calls below proves
  // it, as it holds `qn_faq` alone.
  actions.pop();
  actions.qn_faq();
  await eventually(() => expect(error.mock.calls).toEqual([['No navigator handled NAVIGATE qn_faq']]));
  expect(path()).toBe('tabs/training/trainingStart/Overview');
});

test('signing out closes the modal screen that it was done from', async () => {
  const { actions, reaches, store, navigationRef } = await start();
  const { logout } = await import('@/store/signIn/actions');
  actions.profileScene();
  await reaches('profileScene/profileMenu');
  await store.dispatch(logout());
  await reaches('login/login');
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test('a press on a tab is signalled, and a training tab also sends the day strip back to today', async () => {
  const { screen, store, reaches } = await start();
  const { fireEvent } = await import('@testing-library/react-native/pure');
  const signals: string[] = [];
  let askedForToday = false;
  // Both signals are taken back as soon as they have been heard.
  store.subscribe(() => {
    // Each change of the store is recorded, since a look at the state after the press would find
    // the signal already gone.
    signals.push(store.getState().home.bottomTab);
    // Stays true once seen, so the later reset cannot hide it. It is still false after the press
    // on Challenges, which ties it to the training tab.
    askedForToday ||= store.getState().training.setToToday;
  });

  await fireEvent.press(screen.getByRole('tab', { name: 'Challenges' }));
  await reaches('tabs/challenges/challenges/ChallengesActiveView');
  expect([signals.includes('challenges'), signals.at(-1), askedForToday]).toEqual([true, '', false]);

  await fireEvent.press(screen.getByRole('tab', { name: 'My training' }));
  expect(askedForToday).toBe(true);
});

test('the profile menu leads to the tabs that the bar lacks, and back', async () => {
  const { screen, path } = await mountApp('kelstad', { who: 'demo' });
  const { fireEvent } = await import('@testing-library/react-native/pure');
  const slow = { timeout: 20_000 };
  await fireEvent.press(await screen.findByRole('button', { name: 'My profile' }, slow));
  await fireEvent.press(await screen.findByRole('button', { name: 'My training' }, slow));
  // Compares a part of the path, as the training start may have a page of its own open beneath it.
  await eventually(() => expect(path()).toContain('profileScene/fendramytraining/trainingStart'));
  await fireEvent.press(await screen.findByRole('button', { name: 'Back' }, slow));
  await eventually(() => expect(path()).toContain('profileScene/profileMenu'));
});

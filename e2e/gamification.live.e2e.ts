/*
 * Checks what the app does with news that arrives over a live socket, and goes on to the coin
 * shop, the guide and the avatar. A test about live news opens the app, waits until its socket is
 * open, and only then pushes messages from the sandbox, because a message sent earlier would reach
 * nobody. Popups are shown one at a time, so several tests push the next message while one is
 * still up and then close them in turn. Recorded requests show what was really sent.
 */
import { expect, type Page } from '@playwright/test';
import type { SandboxClient } from '@test/SandboxClient';
import { button, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

const LIVE = '/websocket';

/** Nothing that the platform sends is heard before its socket is open, which a new start of the app opens anew. */
const listening = (sandbox: SandboxClient, starts = 1) =>
  expect
    .poll(async () => (await sandbox.requests(`GET ${LIVE}`)).filter(({ status }) => status === 101))
    .toHaveLength(starts);

/**
 * Ends with the tap on "Save workout" and does not wait for the answer, so a caller can hold that
 * answer back or look for what follows it.
 */
async function logWalk(page: Page) {
  await press(page, 'Add to diary');
  await press(page.getByRole('dialog'), 'Log workout');
  await press(page, /^Walking \(/);
  await press(page, 'Save workout');
}

/**
 * The text is matched in part, so a count of 5 would also find "15 Points".
 */
const points = (page: Page, count: number) => page.getByRole('status').filter({ hasText: `${count} Points` });

test('the points of a walk rise over the diary, and are in the profile and the log', async ({ app, page, sandbox }) => {
  await app.open('training');
  await listening(sandbox);
  await logWalk(page);
  await expect(points(page, 20)).toBeVisible();
  // A tap on a run has to open it even right after the points have risen. The count of zero below
  // then waits until they are gone.
  await press(page, /^Morning run,/);
  await expect(page.getByRole('heading', { name: 'Morning run' })).toBeVisible();
  await expect(points(page, 20)).toHaveCount(0);

  await press(page, 'Back', 'My profile');
  await expect(page.getByText('3290')).toBeVisible();
  await press(page, 'Show more');
  await expect(button(page, 'Next')).toBeVisible();
  await page.keyboard.press('Escape');
  // An exact count fails on a doubled entry as well as on a missing one.
  await expect(page.getByText('26-05-20')).toHaveCount(1);
});

test('in Fendra no points rise', async ({ app, page, sandbox }) => {
  await app.open('training-fendra');
  await listening(sandbox);
  // The points are sent first and the mission second. Once the mission's popup is visible, the
  // earlier message has had its turn, and only then does the absence of points prove anything.
  await sandbox.push(LIVE, { type: 'progression_update', updates: [{ points: 5 }] });
  await sandbox.push(LIVE, {
    type: 'mission_update',
    updates: [{ type: 'mission_completed', mission: { missionNumber: 2 } }],
    state: { currentMission: { title: 'Summer challenge' } },
  });
  await expect(page.getByText('Summer challenge')).toBeVisible();
  await expect(points(page, 5)).toHaveCount(0);
});

test('a refused socket connects again, odd messages are ignored, and what arrives while a popup leaves is shown next', async ({
  app,
  page,
  sandbox,
}) => {
  // The title doubles as the id, so two titles make two different streaks. A streak of 2 with the
  // unit "week" gives the heading "2 weeks streak!".
  const streak = (title: string) => ({
    type: 'streak_update',
    updates: [{ type: 'streak_iteration_completed' }],
    state: { id: title, title, userState: { streak: 2 }, contextRule: { unit: 'week' } },
  });
  // With motion allowed, a popup takes time to leave, and that is the moment in which the second
  // streak has to arrive.
  await app.allowMotion();
  // The first attempt to connect gets a 503. `listening` counts only status 101, so it passes once
  // a later attempt has succeeded.
  await sandbox.rule({ path: `^${LIVE}`, status: 503 });
  await app.open('training');
  await listening(sandbox);
  for (const odd of ['no JSON', {}, { type: 'streak_update', updates: null }, { type: 'progression_update' }]) {
    // `push` returns how many sockets it reached. A 1 for each odd message shows that the one
    // before it did not cost the connection.
    expect(await sandbox.push(LIVE, odd)).toBe(1);
  }
  await sandbox.push(LIVE, streak('Three a week'));
  await expect(page.getByRole('heading', { name: '2 weeks streak!' })).toBeVisible();

  // A key press does not wait for the button to stand still, as a click would, so the next push
  // can arrive while the popup is still leaving.
  await button(page, 'Woohoo!').press('Enter');
  await sandbox.push(LIVE, streak('Never miss a Monday'));
  await expect(page.getByText('Never miss a Monday')).toBeVisible();
  // The new title must replace the old one; a popup that shows both, or goes back to the first,
  // would fail.
  await expect(page.getByText('Three a week')).toHaveCount(0);
  await button(page, 'Woohoo!').press('Enter');
  await expect(button(page, 'Woohoo!')).toHaveCount(0);
});

test("a save's achievements and the platform's news come one after the other, and none is dropped", async ({
  app,
  page,
  sandbox,
}) => {
  const popup = (title: string) => page.getByText(title, { exact: true });
  const achievements = [{ ref_id: 1, title: 'Off the mark', message: 'Well done.' }];
  await app.open('training-fendra');
  await listening(sandbox);
  // The achievement travels in the answer to the save, not over the socket, so two sources compete
  // for the popup.
  await sandbox.rule({ method: 'POST', path: 'v5/workout', body: { status: 'ok', result: { id: 1, achievements } } });
  // Has to be set up before the walk is saved. The answer then waits until the mission's popup is
  // on screen.
  const answer = await holdBack(page, /v5\/workout/);
  await logWalk(page);
  await sandbox.push(LIVE, {
    type: 'mission_update',
    updates: [{ type: 'mission_completed', mission: { missionNumber: 2 } }],
    state: { currentMission: { title: 'Summer challenge' } },
  });
  await expect(popup('Summer challenge')).toBeVisible();
  answer();
  // The closed form shows that the save's answer has been handled. Its achievement has to wait
  // behind the open popup from here on.
  await expect(page.getByText('Save workout')).toHaveCount(0);
  await expect(popup('Off the mark')).toHaveCount(0);
  await press(page, 'Woohoo!');
  await expect(popup('Off the mark')).toBeVisible();
  await expect(popup('Summer challenge')).toHaveCount(0);
  await press(page, 'Woohoo!');
  await expect(button(page, 'Woohoo!')).toHaveCount(0);
});

test('a sign-out closes the live socket', async ({ app, page, sandbox }) => {
  await app.open('training');
  await listening(sandbox);
  await press(page, /profile/i, 'Log out');
  await app.answerAlert('Are you sure you want to log out?', 'Yes');
  await expect(button(page, 'Log In')).toBeVisible();
  // Zero sockets reached means that none is open. It is polled because the closing may take a
  // moment after the login page shows.
  await expect.poll(() => sandbox.push(LIVE, {})).toBe(0);
});

test('a purchase that fails keeps the pack open and the coins; a later try takes them once', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('coin-shop');
  await press(page, 'Champion, 300 Coins', '300 Coins');
  await app.answerAlert('Not enough coins');
  await press(page, 'Cancel', 'Summer days, 60 Coins');

  await sandbox.rule({ method: 'POST', path: 'purchase$', status: 500 });
  await press(page, '60 Coins');
  await app.answerAlert('Failed');
  // Neither the pack that was too dear nor the failed purchase has taken any coins.
  await expect(page.getByLabel('120 Coins', { exact: true }).first()).toBeVisible();
  await sandbox.rule({ method: 'POST', path: 'purchase$', drop: true, afterwards: true });
  await press(page, '60 Coins');
  await app.answerAlert('Failed');
  await press(page, '60 Coins');
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  await press(page, 'Great!');
  await expect(button(page, 'Summer days, Owned')).toBeVisible();
  await expect(page.getByLabel('60 Coins', { exact: true }).first()).toBeVisible();
  // "60 Coins" is tapped three times, but two purchases are sent, so one tap has to reach the
  // thanks without buying again. The balance falls once, from 120 to 60.
  expect(await sandbox.requests('POST .*purchase$')).toHaveLength(2);
});

test('the overlay shows one card after the other, and what has been imported', async ({ app, page, sandbox }) => {
  await app.allowMotion();
  await app.open('live-overlay');
  // A message sent by the app proves that its socket is open; a push before that could be missed.
  await expect.poll(() => sandbox.requests('SEND /socket.io/')).not.toEqual([]);
  await press(page, 'A new level');
  await expect(page.getByRole('heading', { name: 'You have leveled up!' })).toBeVisible();
  // Socket.IO events are a name followed by their data. This one arrives while the level popup is
  // open, so it has to be kept until that one closes.
  await sandbox.push('/socket.io/', [
    'mission-missionCompleted',
    { newState: { currentMission: { title: 'Summer' } } },
  ]);
  await button(page, 'Woohoo!').press('Enter');
  await expect(page.getByText('Summer')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'You have leveled up!' })).toHaveCount(0);
  await button(page, 'Woohoo!').press('Enter');
  await expect(button(page, 'Woohoo!')).toHaveCount(0);
  await press(page, 'An import');
  await expect(page.getByRole('status')).toHaveText('2 workouts imported');
});

test('the guide waits until the member has opened what it speaks of', async ({ app, page, sandbox }) => {
  await app.open('level-up');
  await press(page, 'Done');
  await expect(page.getByText('Friends 1/2')).toBeVisible();
  await press(page, 'Got it');
  await expect(page.getByText('Friends 1/2')).toHaveCount(0);
  await sandbox.push('/socket.io/', ['mission', { completed: true, reward: 150 }]);
  // Only the completed mission may be celebrated. After its popups are closed, this unfinished one
  // must not bring up another.
  await sandbox.push('/socket.io/', ['mission', { completed: false }]);
  await press(page, 'Yay!', 'Great!');
  await expect(page.getByRole('heading', { name: 'Mission completed!' })).toHaveCount(0);

  // The second step is about the friends, so it is looked for only after they have been opened.
  await press(page, 'A look at the friends');
  await expect(page.getByText('Friends 2/2')).toBeVisible();
  await press(page, 'Done');
  await expect(tab(page, 'Social')).toHaveAttribute('aria-selected', 'true');
  expect(await sandbox.requests('tutorial/\\d+/complete')).toHaveLength(2);
});

test('an avatar is kept when its upload fails, and until the member signs out', async ({ app, page, sandbox }) => {
  // Searches everything in the local storage, whatever the key. It is a function so that it can be
  // read again, and polled after the sign-out.
  const kept = () => page.evaluate(() => JSON.stringify(localStorage).includes('avatar/hair/1'));
  await app.open('avatar');
  await tab(page, 'Hair').click();
  await press(page, 'Hair 2');
  await sandbox.rule({ path: 'profileimage$', status: 500 });
  await press(page, 'Save');
  await app.answerAlert('Failed to upload', 'Cancel');
  await press(page, 'Back');
  await app.answerAlert('Do you want to save your avatar?', 'Yes');
  await expect(button(page, 'Save')).toHaveCount(0);
  // The first upload failed and was cancelled. The second came from the question on the way back,
  // and it got through.
  expect((await sandbox.requests('profileimage$')).map(({ status }) => status)).toEqual([500, 200]);
  expect(await kept()).toBe(true);

  await press(page, 'My profile', 'Log out');
  await app.answerAlert('Are you sure you want to log out?', 'Yes');
  await expect(button(page, 'Log In')).toBeVisible();
  await expect.poll(kept).toBe(false);
});

test('a joined challenge is completed by what it asks for, and one popup tells of it', async ({
  app,
  page,
  sandbox,
}) => {
  const challenge = button(page, /^Two to get going/);
  await app.open('gamification-hub');
  await listening(sandbox);
  await press(page, /^Two to get going/, 'Join the challenge');
  await expect(challenge).toBeVisible();

  await app.open('training-fendra');
  // The second `app.open` starts the app anew, so by now two sockets have been opened in this
  // test. Waiting for one would not show that the new one is ready.
  await listening(sandbox, 2);
  await logWalk(page);
  await logWalk(page);
  const popup = page.getByRole('heading', { name: 'Your challenge is completed!' });
  await expect(popup).toBeVisible();
  await press(page, 'Woohoo!');
  // Nothing may follow once the popup is closed, even though both the save and the socket could
  // tell of the same challenge.
  await expect(popup).toHaveCount(0);

  await app.open('missions-completed');
  await expect(challenge).toBeVisible();
});

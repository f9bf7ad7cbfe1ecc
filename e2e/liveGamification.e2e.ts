import { expect, type Page } from '@playwright/test';
import { button, press } from './support/controls';
import { test } from './support/fixtures';

const LIVE = '/websocket';

/** Nothing that the platform sends is heard before its socket is open. */
const listening = (sandbox: { requests(pattern: string): Promise<{ status: number | null }[]> }) =>
  expect.poll(() => sandbox.requests(`GET ${LIVE}`)).toMatchObject([{ status: 101 }]);

async function logWalk(page: Page) {
  await press(page, 'Add to diary');
  await press(page.getByRole('dialog'), 'Log workout');
  await press(page, /^Walking \(/);
  await press(page, 'Save workout');
}

const points = (page: Page, count: number) => page.getByRole('status').filter({ hasText: `${count} Points` });

test('the points of a walk rise over the diary while the member goes on', async ({ app, page, sandbox }) => {
  await app.open('training');
  await listening(sandbox);
  await logWalk(page);
  await expect(points(page, 20)).toBeVisible();
  await press(page, /^Morning run,/);
  await expect(page.getByRole('heading', { name: 'Morning run' })).toBeVisible();
  await expect(points(page, 20)).toHaveCount(0);
  await expect.poll(async () => (await sandbox.requests('v3/user/me$')).length).toBeGreaterThan(1);
});

test('in Fendra no points rise', async ({ app, page, sandbox }) => {
  await app.open('training-fendra');
  await listening(sandbox);
  await sandbox.push(LIVE, { type: 'progression_update', updates: [{ points: 5 }] });
  await sandbox.push(LIVE, {
    type: 'mission_update',
    updates: [{ type: 'mission_completed', mission: { missionNumber: 2 } }],
    state: { currentMission: { title: 'Summer challenge' } },
  });
  await expect(page.getByText('Summer challenge')).toBeVisible();
  await expect(points(page, 5)).toHaveCount(0);
});

test('odd messages are ignored, and what arrives while a popup leaves is shown next', async ({
  app,
  page,
  sandbox,
}) => {
  const streak = (title: string) => ({
    type: 'streak_update',
    updates: [{ type: 'streak_iteration_completed' }],
    state: { id: title, title, userState: { streak: 2 }, contextRule: { unit: 'week' } },
  });
  await app.allowMotion();
  await app.open('training');
  await listening(sandbox);
  for (const odd of ['no JSON', {}, { type: 'streak_update', updates: null }, { type: 'progression_update' }]) {
    expect(await sandbox.push(LIVE, odd)).toBe(1);
  }
  await sandbox.push(LIVE, streak('Three a week'));
  await expect(page.getByRole('heading', { name: '2 weeks streak!' })).toBeVisible();

  await button(page, 'Woohoo!').press('Enter');
  await sandbox.push(LIVE, streak('Never miss a Monday'));
  await expect(page.getByText('Never miss a Monday')).toBeVisible();
  await expect(page.getByText('Three a week')).toHaveCount(0);
  await button(page, 'Woohoo!').press('Enter');
  await expect(button(page, 'Woohoo!')).toHaveCount(0);
});

test('a sign-out closes the live socket', async ({ app, page, sandbox }) => {
  await app.open('training');
  await listening(sandbox);
  await press(page, /profile/i, 'Log out');
  await app.answerAlert('Are you sure you want to log out?', 'Yes');
  await expect(button(page, 'Log In')).toBeVisible();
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
  await expect(page.getByLabel('120 Coins', { exact: true }).first()).toBeVisible();
  await sandbox.rule({ method: 'POST', path: 'purchase$', drop: true, afterwards: true });
  await press(page, '60 Coins');
  await app.answerAlert('Failed');
  await press(page, '60 Coins');
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  await press(page, 'Great!');
  await expect(button(page, 'Summer days, Owned')).toBeVisible();
  await expect(page.getByLabel('60 Coins', { exact: true }).first()).toBeVisible();
  expect(await sandbox.requests('POST .*purchase$')).toHaveLength(2);
});

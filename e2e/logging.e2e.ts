import { expect, type Page } from '@playwright/test';
import type { SandboxClient } from '@test/SandboxClient';
import { button, dragOnto, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { TODAY } from './support/today';

const WORKOUT = 'POST .*v5/workout$';
const OWN_ACTIVITY = 'POST .*torvaneapp/notation$';

const inDiary = (page: Page, title: string) => expect(button(page, new RegExp(`^${title},`)).last()).toBeVisible();

const sent = async (sandbox: SandboxClient, pattern: string) =>
  (await sandbox.requests(pattern))
    .filter(({ status }) => status === 200)
    .map(({ form }) => JSON.parse(form.object ?? ''));

async function add(page: Page, entry: string) {
  await press(page, 'Add to diary');
  await press(page.getByRole('dialog'), entry);
}

async function pickType(page: Page, name: string) {
  await field(page, 'Search').fill(name.toUpperCase());
  await press(page, new RegExp(`^${name} \\(`));
}

/** Opens a row's popup, types key by key into one of its fields, and waits until the popup has gone. */
async function enter(page: Page, row: string | RegExp, name: string, text: string) {
  await press(page, row);
  const popup = page.getByRole('dialog').filter({ has: field(page, name) });
  await field(popup, name).selectText();
  await page.keyboard.type(text);
  await press(popup, 'Done');
  await expect(popup).toBeHidden();
}

async function addPhoto(page: Page, opener: string) {
  const buffer = await page.screenshot({ clip: { x: 0, y: 0, width: 120, height: 80 } });
  await press(page, opener);
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from library');
  await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer });
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('a run survives a reload and a failed save, and is stored once', async ({ app, page, sandbox }) => {
  await app.open('training');
  await add(page, 'Log workout');
  await pickType(page, 'Trail running');
  await field(page, /^Name your workout/).fill('Hills & lakes');
  await enter(page, /^Distance/, 'Distance, km', '12,05');
  await enter(page, /^Distance/, 'Distance, km', '1,2,3');
  await enter(page, /^Time/, 'Minutes', '15');
  await addPhoto(page, 'Photo');
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain('4500');

  await app.start();
  await add(page, 'Log workout');
  await press(page, 'Keep editing');
  await expect(button(page, /^Time \(entered\), 1h\s15m$/)).toBeVisible();
  await expect(button(page, 'Remove picture 1')).toBeHidden();
  await addPhoto(page, 'Photo');
  await field(page, 'Comment').fill('Windy');

  await sandbox.rule({ method: 'POST', path: 'v5/workout$', status: 500, times: 2, delayMs: 300 });
  await button(page, 'Save workout').dblclick();
  await app.answerAlert('Failed', 'Cancel');
  expect(await sandbox.requests(WORKOUT)).toHaveLength(1);
  await expect(button(page, 'Remove picture 1')).toBeVisible();
  await press(page, 'Save workout');
  await app.answerAlert('Failed', 'Retry');

  await inDiary(page, 'Hills & lakes');
  expect(await sent(sandbox, WORKOUT)).toMatchObject([
    { title: 'Hills & lakes', comment: 'Windy', distance: 12.05, duration: 4500, date: TODAY, status: 'performed' },
  ]);
  expect(await sandbox.requests('workout/\\d+/upload')).toMatchObject([{ status: 200 }]);
});

test('what the form shows is saved, and leaves alone what is begun meanwhile', async ({ app, page, sandbox }) => {
  await app.installClock();
  await app.open('training');
  await add(page, 'Log workout');
  await pickType(page, 'Trail running');
  await page.clock.fastForward('06:00');
  await expect(button(page, /^Time, 1h\s00m$/)).toBeVisible();
  await sandbox.rule({ path: 'v5/workout', delayMs: 5000 });
  await press(page, 'Save workout');
  await page.keyboard.press('Escape');

  await add(page, 'Log workout');
  await pickType(page, 'Yoga');
  await field(page, /^Name your workout/).fill('In the park');
  await expect.poll(() => sent(sandbox, WORKOUT)).toMatchObject([{ activity: 'Trail running', duration: 3600 }]);
  await press(page, 'Save workout');
  await expect.poll(() => sent(sandbox, WORKOUT)).toMatchObject([{}, { title: 'In the park' }]);
});

test('a workout that waits to be finished is dropped only when the member says so', async ({ app, page }) => {
  await app.open('training');
  await add(page, 'Log workout');
  await pickType(page, 'Yoga');
  await field(page, /^Name your workout/).fill('In the park');
  await press(page, 'Back');

  await press(page, /^Morning run/, 'More actions', 'Edit');
  await app.answerAlert('In the park, 20 May', 'No');
  await press(page, 'Back');
  await add(page, 'Plan workout');
  await pickType(page, 'Trail running');
  await app.answerAlert('Discard your unsaved workout?', 'No');
  await press(page, 'Back');

  await add(page, 'Log workout');
  await press(page, 'Keep editing');
  await expect(field(page, /^Name your workout/)).toHaveValue('In the park');
  await press(page, 'Back');
  await press(page, /^Morning run/, 'More actions', 'Edit');
  await app.answerAlert('Discard your unsaved workout?', 'Yes');
  await expect(field(page, /^Name your workout/)).toHaveValue('Morning run');
});

test('a template, a photo and an edit are not dropped without a question, and a closed row is no edit', async ({
  app,
  page,
}) => {
  const keep = async () => {
    await press(page, 'Back');
    await app.answerAlert('Discard changes?', 'No');
  };
  await app.open('log-activity-template');
  await field(page, /^Name your workout/).fill('Legs');
  await keep();
  await app.open('log-activity');
  await addPhoto(page, 'Photo');
  await keep();
  await app.open('image-notation-new');
  await addPhoto(page, 'Set image');
  await keep();

  await app.open('diary-cardiogym');
  await press(page, 'More actions', 'Edit', /^Rowing machine/, 'Done');
  await expect(page.getByRole('dialog')).toBeHidden();
  await press(page, 'Back');
  await expect(button(page, 'Save workout')).toBeHidden();
  await press(page, 'More actions', 'Edit', /^Rowing machine/, 'Done');
  await field(page, 'Comment').fill('Windy');
  await keep();
});

test('a strength workout is planned in pounds, with blocks, a rest and a dragged exercise', async ({
  app,
  page,
  sandbox,
}) => {
  const addSet = async (name: string, weight: string) => {
    await press(page, 'Add exercise');
    await field(page, 'Search').fill(name);
    await press(page, name);
    await field(page, 'Reps').fill('7');
    await press(page, 'Increase: Reps');
    await field(page, /^Weight/).selectText();
    await page.keyboard.type(weight);
    await press(page, 'Done');
  };
  await app.open('training-imperial');
  await add(page, 'Plan workout');
  await pickType(page, 'Kettlebells');
  await press(page, 'Exercises (0)', 'Add block');
  await field(page, 'Laps').fill('3');
  await addSet('Goblet squat', '12,05x');
  await enter(page, 'Add rest', 'Seconds', '45');
  await press(page, 'Add block');
  await addSet('Thruster', '22.5');
  await press(page, 'Actions: Thruster', 'Copy');
  await expect(page.getByRole('dialog', { includeHidden: true })).toHaveCount(0);

  await dragOnto(page, button(page, /^Thruster, 8 x 22.5 lb/).last(), button(page, 'Rest 45s'));
  const rows = button(page, /^(Goblet squat|Thruster|Rest)\b/);
  await expect(rows).toHaveText([/Goblet/, /Thruster/, /Rest/, /Thruster/]);
  await press(page, 'Back');
  await expect(button(page, 'Exercises (3)')).toBeVisible();
  await press(page, 'Save workout');

  await inDiary(page, 'Kettlebells');
  const set = (name: string, pounds: number) => ({ data: { name, reps: 8, weight: pounds * 0.453592 } });
  const first = [set('Goblet squat', 12.05), set('Thruster', 22.5), { type: 'rest', data: { duration: 45 } }];
  expect(await sent(sandbox, WORKOUT)).toMatchObject([
    {
      status: 'planned',
      workout_order: [
        { data: { title: 'Block 1', iterations: 3, lap_order: first } },
        { data: { title: 'Block 2', iterations: 1, lap_order: [set('Thruster', 22.5)] } },
      ],
    },
  ]);
});

test('a set that is corrected loses the figures that the player had left beside it', async ({ app, page, sandbox }) => {
  await app.open('diary-strength', { edition: 'pelno' });
  await press(page, 'More actions', 'Edit', /^Exercises/);
  await button(page, /^Squat, /)
    .first()
    .click();
  await field(page, 'Reps').fill('2');
  await press(page, 'Done', 'Back', 'Save workout');
  await expect.poll(() => sent(sandbox, WORKOUT)).toHaveLength(1);
  const [workout] = await sent(sandbox, WORKOUT);
  const [corrected, next] = workout.workout_order.filter(
    ({ data }: { data: { name?: string } }) => data.name === 'Squat',
  );
  expect(corrected.data).toMatchObject({ reps: 2 });
  expect(corrected.data).not.toHaveProperty('reps_completed');
  expect(next.data).toHaveProperty('reps_completed');
});

test('gym cardio is saved as a template too, and a retry repeats only the template', async ({ app, page, sandbox }) => {
  await app.open('training');
  await add(page, 'Log workout');
  await pickType(page, 'Treadmill');
  await press(page, 'Done');
  await app.answerAlert('No duration set');
  await enter(page, /^Time/, 'Minutes', '10');
  await enter(page, /^Level/, 'Level', '6,5');
  await press(page, 'Done', 'Add another activity');
  await expect(button(page, /^Rowing machine \(/)).toBeVisible();
  await expect(button(page, /^Running \(/)).toBeHidden();
  await press(page, /^Rowing machine \(/);
  await enter(page, /^Time, /, 'Minutes', '15');
  await press(page, 'Done');
  await page.getByRole('checkbox', { name: 'Save as template' }).click();
  await field(page, /^Name your workout/).fill('Machines');

  await sandbox.rule({ method: 'POST', path: 'template/workout', status: 500 });
  await press(page, 'Save workout');
  await app.answerAlert('Failed to save workout as favorite', 'Retry');

  await inDiary(page, 'Machines');
  const session = {
    duration: 1500,
    cardiogym_activities: [{ duration: 600, level: 7 }, { activity: 'Rowing machine' }],
  };
  expect(await sent(sandbox, WORKOUT)).toMatchObject([session]);
  expect(await sent(sandbox, 'POST .*template/workout')).toMatchObject([{ ...session, template_name: 'Machines' }]);
});

test('a custom type is created and logged, and Fendra then shows its calendar', async ({ app, page, sandbox }) => {
  await app.open('training-fendra');
  await add(page, 'Log workout');
  await field(page, 'Search').fill('Frisbee');
  await press(page, 'Create new activity');
  await expect(button(page, 'Next')).toBeDisabled();
  await field(page, 'Name the activity').fill('Disc golf');
  await press(page, 'Next');
  await page.getByRole('radio', { name: 'Sport' }).click();
  await press(page, 'Next');
  await page.getByRole('radio', { name: 'Moderate' }).click();
  await press(page, 'Back', 'Next', 'Next');
  await page.getByRole('radio', { name: 'Icon 14' }).click();
  await press(page, 'Done', 'Disc golf (Sport)', 'Save workout');

  await expect(tab(page, 'Calendar')).toHaveAttribute('aria-selected', 'true');
  await inDiary(page, 'Disc golf');
  expect(await sandbox.requests('POST .*v3/activity$')).toMatchObject([
    { query: { name: 'Disc golf', type: 'sport', burn_level: '3', icon_id: '14' } },
  ]);
});

test('a photo entry is explained once in Torvane, and keeps its pictures through a failure', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('image-notation-torvane');
  await press(page, 'OK');
  await expect(page.getByRole('dialog')).toBeHidden();
  await app.open('image-notation-torvane');
  await field(page, 'Title (optional)').fill('Sunrise');
  await addPhoto(page, 'Set image');
  await addPhoto(page, 'Set image');
  await press(page, 'Remove picture 1');
  await sandbox.rule({ method: 'POST', path: 'v3/image$', status: 500 });
  await press(page, 'Save');
  await app.answerAlert('Failed', 'Retry');

  await inDiary(page, 'Sunrise');
  const [, saved, ...more] = await sandbox.requests('POST .*v3/image$');
  expect(more).toEqual([]);
  expect(saved).toMatchObject({ status: 200, form: { title: 'Sunrise', date: TODAY } });
  expect(JSON.parse(saved?.form.images ?? '')).toHaveLength(1);
});

test('editing a photo entry deletes only the pictures that stay marked', async ({ app, page, sandbox }) => {
  await app.open('image-notation-edit');
  await press(page, 'Remove picture 1', 'Restore', 'Remove picture 2', 'Save');
  const saves = () => sandbox.requests('POST .*v3/image/\\d+$');
  await expect.poll(saves).toHaveLength(1);
  expect((await saves())[0]?.form).toMatchObject({
    date: '2026-05-18',
    images: '[]',
    delete_image_ids: expect.stringMatching(/^\[\d+]$/),
  });
});

test('an edit keeps what another phone has changed since, and waits until it can see that', async ({
  app,
  page,
  other,
  sandbox,
}) => {
  const title = { 'image-notation-edit': 'Title (optional)', 'log-torvane-activity': 'Name your workout' };
  for (const [entry, name] of Object.entries(title)) {
    await app.open(entry);
    await other.app.open(entry);
    await field(other.page, name).fill('Theirs');
    const saves = () => sandbox.requests('POST .*(v3/image/\\d+|torvaneapp/notation)$');
    const before = (await saves()).length;
    await press(other.page, /^Save( activity)?$/);
    await expect.poll(saves).toHaveLength(before + 1);
    await field(page, /^Comment/).fill('Mine');
    await sandbox.rule({ method: 'GET', path: '(image|notation)/\\d+$', drop: true });
    await press(page, /^Save( activity)?$/);
    await app.answerAlert('Failed', entry === 'image-notation-edit' ? 'Cancel' : 'OK');
    expect(await saves()).toHaveLength(before + 1);
    await press(page, /^Save( activity)?$/);
    await expect.poll(saves).toHaveLength(before + 2);
    await expect(button(page, /^Save( activity)?$/)).toBeHidden();
  }
  const [photo] = (await sandbox.requests('POST .*v3/image/\\d+$')).reverse();
  expect(photo?.form).toMatchObject({ title: 'Theirs', description: 'Mine' });
  expect((await sent(sandbox, OWN_ACTIVITY)).at(-1)).toMatchObject({ title: 'Theirs', comment: 'Mine' });
});

test('Torvane logs an activity with its ratings, and stays open after a failure', async ({ app, page, sandbox }) => {
  await app.open('training-torvane');
  await add(page, 'Activity');
  await press(page, 'Meditation');
  await field(page, 'Name your workout').fill('Quiet hour');
  await press(page, 'Increase: Quantity');
  await field(page, 'Feeling').fill('15');
  await press(page, 'Engagement, Low', 'High');
  await addPhoto(page, 'Photo');
  await sandbox.rule({ method: 'POST', path: 'torvaneapp/notation$', status: 500 });
  await press(page, 'Save activity');
  await app.answerAlert('Failed', 'Cancel');
  await press(page, 'Back');
  await app.answerAlert('Discard changes?', 'No');
  await press(page, 'Save activity');

  await inDiary(page, '(Quiet hour|Meditation)');
  expect(await sent(sandbox, OWN_ACTIVITY)).toEqual([
    {
      activity_id: 2,
      title: 'Quiet hour',
      comment: '',
      duration: 3600,
      quantity: 2,
      feeling: 10,
      engagement: 'high',
      date: TODAY,
    },
  ]);
  expect(await sandbox.requests('notation/\\d+/upload')).toMatchObject([{ status: 200 }]);
});

test('Morvanta searches the same catalogue, and logs without ratings', async ({ app, page, sandbox }) => {
  await app.open('training-torvane', { edition: 'morvanta' });
  await add(page, 'Activity');
  await field(page, 'Search').fill('nature');
  await expect(button(page, 'Meditation')).toBeHidden();
  await press(page, 'Time in nature');
  await expect(page.getByRole('heading', { name: 'Time in nature' })).toBeVisible();
  await expect(field(page, 'Feeling')).toBeHidden();
  await press(page, 'Save activity');

  await inDiary(page, 'Time in nature');
  expect(await sent(sandbox, OWN_ACTIVITY)).toMatchObject([
    { quantity: 1, feeling: 1, engagement: 'low', date: TODAY },
  ]);
});

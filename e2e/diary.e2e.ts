/*
 * Takes diary entries through adding, opening, changing and removing, and checks what happens to
 * typed text when saving fails or the page is left. The small helpers carry the steps that many
 * tests share, and the `kinds` table holds what differs between simple entries, so one loop makes
 * a test from each row. Failure tests set a sandbox rule before the request it is meant for, then
 * compare the page with the requests the sandbox recorded. Where a page is left during a save, the
 * request is held back first and released after leaving.
 */
import { expect, type Page } from '@playwright/test';
import { demoEntryIds } from '../sandbox/diary/demoIds';
import { button, field, press, tab } from './support/controls';
import { type App, test } from './support/fixtures';
import { holdBack } from './support/page';

/**
 * Takes the last visible match, as the same text may stand on the page more than once. `exact` has
 * no effect on regular expressions, so those need their own anchors.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();

async function add(page: Page, row: string) {
  await press(page, 'Add to diary');
  await press(page.getByRole('dialog'), row);
}

async function chooseFromMenu(page: Page, row: string) {
  await press(page, 'More actions', row);
}

/**
 * Starts from an opened entry, whose menu holds "Remove", and includes the question that follows.
 */
async function remove(app: App, page: Page) {
  await chooseFromMenu(page, 'Remove');
  await app.answerAlert('removed from your diary', 'Yes');
}

/**
 * Returns a function that still wants the page, so that a finished step can stand in the table
 * below before any page exists.
 */
const typeNumber = (name: string, text: string) => async (page: Page) => {
  await field(page, name).fill(text);
  // The space after "Save" asks for a longer name such as "Save weight"; a bare "Save" does not
  // match.
  await press(page, /^Save /);
};

const slideTo = (position: string) => async (page: Page) => {
  await page.getByRole('slider').fill(position);
  await press(page, 'Save');
};

/**
 * `card` is the name in the list, `detail` and `changed` are texts of the opened entry. `loaded`
 * makes the test wait until the editor holds the saved value, so that `change` is not typed into a
 * form still being filled. The weight shows the course: "72,5" is typed with a comma, and card,
 * detail and editor all say 72.5.
 */
const kinds = [
  {
    row: 'Weight',
    enter: typeNumber('Weight (kg)', '72,5'),
    card: /^Weight, 72\.5/,
    detail: '72.5 kg',
    loaded: (page: Page) => expect(field(page, 'Weight (kg)')).toHaveValue('72.5'),
    change: typeNumber('Weight (kg)', '71'),
    changed: '71 kg',
  },
  {
    row: 'Steps',
    enter: typeNumber('Steps', '6100'),
    card: /^Steps, 6100/,
    detail: '6100',
    loaded: (page: Page) => expect(field(page, 'Steps')).toHaveValue('6100'),
    change: typeNumber('Steps', '9300'),
    changed: '9300',
  },
  {
    row: 'Shape',
    enter: slideTo('10'),
    card: /^Shape, Fantastic/,
    detail: 'Fantastic',
    loaded: (page: Page) => expect(page.getByRole('slider')).toHaveValue('10'),
    change: slideTo('3'),
    changed: 'Tired',
  },
  {
    row: 'Injury, rest or illness',
    // Saves the form just as it opens, which gives an absence of one day, the chosen one.
    enter: (page: Page) => button(page, 'Save').click(),
    card: /^Injury, /,
    detail: /^Day 1 of 1$/i,
    loaded: (page: Page) => expect(button(page, 'Select end date, 21 May 2026')).toBeVisible(),
    change: async (page: Page) => {
      const choose = async (row: RegExp, day: string) => {
        await press(page, row);
        await page.getByRole('dialog').getByLabel('Date', { exact: true }).fill(day);
        await press(page, 'Select');
      };
      // Moves the start past the end: with 21 May as the end, a start on 25 May has to pull the
      // end along to the 25th.
      await choose(/^Select start date/, '2026-05-25');
      await expect(button(page, 'Select end date, 25 May 2026')).toBeVisible();
      // Start back to the 21st and end to the 23rd make three days, both ends counted, hence "Day
      // 1 of 3".
      await choose(/^Select start date/, '2026-05-21');
      await choose(/^Select end date/, '2026-05-23');
      await press(page, 'Save');
    },
    changed: /^Day 1 of 3$/i,
  },
];

for (const kind of kinds) {
  test(`"${kind.row}" is added to the chosen day, opened, changed and removed`, async ({ app, page }) => {
    const thursday = tab(page, 'Thursday 21 May');
    await app.open('training');
    await thursday.click();
    // The day must be empty at first, or the check after adding would prove nothing.
    await expect(thursday).not.toHaveAccessibleName(/diary entries/);

    await add(page, kind.row);
    await kind.enter(page);
    await expect(thursday).toHaveAccessibleName(/diary entries/);
    await press(page, kind.card);
    await expect(shown(page, '21 May 2026')).toBeVisible();
    await expect(shown(page, kind.detail)).toBeVisible();

    await chooseFromMenu(page, 'Edit');
    await kind.loaded(page);
    await kind.change(page);
    await expect(shown(page, kind.changed)).toBeVisible();

    await remove(app, page);
    // Removing has to lead back to the same day, with its mark gone.
    await expect(thursday).toBeVisible();
    await expect(thursday).not.toHaveAccessibleName(/diary entries/);
  });
}

test.describe('west of UTC', () => {
  // Midnight UTC on 18 May is still the afternoon of 17 May here, so a date that passes through
  // UTC would slip by a day.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a weight in pounds is sent in kilograms and keeps its day, also after a failed save', async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open('training-imperial');
    await tab(page, 'Monday 18 May').click();
    await add(page, 'Weight');
    // A lone point is allowed in the field but is no number, so there is nothing to save yet.
    await field(page, 'Weight (lb)').fill('.');
    await expect(button(page, 'Save weight')).toBeDisabled();

    await sandbox.rule({ method: 'POST', path: 'v3/weight', status: 500 });
    await typeNumber('Weight (lb)', '180')(page);
    await app.answerAlert('Failed');
    // Pressed again without typing: the failed save must have left the 180 in the field.
    await press(page, 'Save weight', /^Weight, 180/);
    // 180 lb times 0.453592 gives 81.64656 kg. The last request is taken because the failed one
    // was recorded before it.
    expect((await sandbox.requests('POST .*v3/weight$')).at(-1)?.form).toEqual({
      value: '81.64656',
      date: '2026-05-18',
    });
    await expect(shown(page, '18 May 2026')).toBeVisible();
    await expect(shown(page, '180 lb')).toBeVisible();

    await expect(page.getByRole('slider', { name: 'Latest measurements' })).toHaveAttribute(
      'aria-valuetext',
      '18 May, 180',
    );

    // 68.4 kg shows as 150.8 lb, which would be 68.402.
    await press(page, 'Back');
    await tab(page, 'Tuesday 19 May').click();
    await press(page, /^Weight, 150\.8/, 'More actions', 'Edit');
    // Changes the comment alone. The weight has to go back as the stored 68.4 and not be worked
    // out from the rounded pounds. The path of an edit goes on after `weight/`, unlike that of a
    // new entry.
    await field(page, /comment/i).fill('After breakfast');
    await press(page, 'Save weight');
    await expect(shown(page, 'After breakfast')).toBeVisible();
    expect((await sandbox.requests('POST .*v3/weight/')).at(-1)?.form.value).toBe('68.4');
  });
});

test('a task whose first save fails loses neither comment nor pictures, and can be edited later', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training');
  const card = button(page, /^Evening stretch/).last();
  await card.click();
  await press(page, 'Read more');
  // `ratio: 1` wants the line wholly in view, not just its edge.
  await expect(shown(page, 'Shoulders')).toBeInViewport({ ratio: 1 });
  await field(page, 'Comment').fill('Hips & shoulders done');
  for (const number of [1, 2]) {
    await press(page, 'Photo');
    // The wait starts before the press that opens the chooser, otherwise the event could be
    // missed.
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Select from library');
    // A screenshot of the page gives a genuine PNG without a file in the project.
    await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer: await page.screenshot() });
    await expect(button(page, `Remove picture ${number}`)).toBeVisible();
  }

  await sandbox.rule({ method: 'POST', path: 'v5/task', status: 500 });
  await press(page, 'Save as performed');
  await app.answerAlert('Failed');
  // The failed save leaves the task unsaved, so "Back" asks, and "No" has to keep the comment.
  await press(page, 'Back');
  await app.answerAlert('Discard changes?', 'No');
  await expect(field(page, 'Comment')).toHaveValue('Hips & shoulders done');
  // Pictures must not be sent ahead of the task: as long as the task has failed, no upload may
  // have gone out.
  expect(await sandbox.requests('upload')).toEqual([]);

  await press(page, 'Save as performed');
  await card.click();
  await expect(shown(page, 'Hips & shoulders done')).toBeVisible();
  // Both pictures survived the failed save, without being chosen again.
  await expect(button(page, 'Picture 2')).toBeVisible();

  await chooseFromMenu(page, 'Edit');
  await field(page, 'Comment').fill('Only the hips');
  await press(page, 'Remove picture 2', 'Save');
  await expect(field(page, 'Comment')).toBeHidden();
  await expect(shown(page, 'Only the hips')).toBeVisible();
  await expect(button(page, /^Picture \d/)).toHaveCount(1);
});

test('a task that is removed goes with what was typed into it', async ({ app, page }) => {
  await app.open('training');
  const card = button(page, /^Evening stretch/).last();
  await card.click();
  await field(page, 'Comment').fill('Hips & shoulders done');
  // Comes with a comment typed but not saved. The removal is confirmed once, and no second
  // question about the lost text may follow.
  await remove(app, page);
  await expect(field(page, 'Comment')).toBeHidden();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a card takes back a failed boost and comment, and keeps those that went through', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('diary-logged', { edition: 'pelno' });
  const boost = page.getByRole('switch').first();
  await sandbox.rule({ method: 'POST', path: 'pepp', status: 500 });
  await boost.click();
  await app.answerAlert('Failed');
  await expect(boost).not.toBeChecked();

  // The delay keeps the first boost on its way while the second click of the double click lands.
  await sandbox.rule({ method: 'POST', path: 'pepp', delayMs: 300 });
  await boost.dblclick();
  const sentBoosts = async () => (await sandbox.requests('pepp')).map(({ form }) => form.pepp);
  // The first "true" is the failed attempt. The double click adds "true" and then "false", so
  // neither click is dropped and the order holds.
  await expect.poll(sentBoosts).toEqual(['true', 'true', 'false']);

  const comment = field(page, 'Comment').first();
  await sandbox.rule({ method: 'POST', path: 'comment', status: 500 });
  await comment.fill('Thanks, all!');
  await button(page, 'Send').first().click();
  await app.answerAlert('Failed');
  await expect(comment).toHaveValue('Thanks, all!');
  // The text is back in the field and must not stand on the card as if it had been posted.
  await expect(button(page, /Thanks, all!/)).toBeHidden();

  await button(page, 'Send').first().click();
  await press(page, /Thanks, all! Show all 3 comments/);
  await field(page, 'Comment').fill('See you Thursday');
  await press(page, 'Send');
  await expect(button(page, 'Alex Berg: See you Thursday')).toBeVisible();
});

test('a deleted card leaves the list', async ({ app, page }) => {
  await app.open('diary-logged', { edition: 'pelno' });
  await button(page, /^Morning run/).click({ button: 'right' });
  await press(page.getByRole('dialog'), /delete|remove/i);
  // Seeing another card first shows that the list itself is there and just the deleted one is
  // missing.
  await expect(button(page, /^Leg day/).first()).toBeVisible();
  await expect(button(page, /^Morning run/)).toBeHidden();
});

test("a workout's detail unfolds its figures, takes a boost, and stays readable when it cannot be loaded", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training');
  await press(page, /^Morning run/, 'Show all figures');
  await expect(shown(page, 'Borg scale')).toBeInViewport();
  await page.getByRole('switch').click();
  await expect(page.getByRole('img', { name: 'Boosts (6)' })).toBeVisible();
  await press(page, 'Back');

  // Set after the first visit, so the second opening has to live on what is already known: an
  // alert comes, but the figures can still be unfolded.
  await sandbox.rule({ method: 'GET', path: 'v6/workout', status: 500 });
  await press(page, /^Morning run/);
  await app.answerAlert('Failed');
  await expect(button(page, 'Show all figures')).toBeVisible();
});

test('a week of steps has no figures for days to come', async ({ app, page }) => {
  await app.open('diary-steps');
  // The exact name is the bare weekday, so a figure read out after it would make this fail.
  await expect(page.getByRole('img', { name: 'Thu', exact: true })).toBeVisible();
});

test("only the member's own picture can be edited and deleted, not a coach's article", async ({ app, page }) => {
  // `as const` keeps each pair a tuple, which gives `entry` and `menus` their own types. The
  // heading is awaited in the loop because a count of zero would hold on a page not yet loaded.
  for (const [entry, menus] of [
    ['diary-picture', 1],
    ['diary-knowledge', 0],
  ] as const) {
    await app.open(entry);
    await expect(page.getByRole('heading').first()).toBeVisible();
    await expect(button(page, 'More actions')).toHaveCount(menus);
  }
});

test("a picture's comment field sends nothing empty, and keeps its text after a failure", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('diary-picture');
  // Pressed with an empty field. The count of two at the end covers the failed comment and its
  // repeat, leaving no room for a request from this press.
  await press(page, 'Send');
  await sandbox.rule({ method: 'POST', path: 'comment', status: 500 });
  await field(page, 'Comment').fill('Come along next time');
  await press(page, 'Send');
  await app.answerAlert('Failed');
  await press(page, 'Send');
  await expect(shown(page, 'Comments (2)')).toBeVisible();
  await expect(field(page, 'Comment')).toHaveValue('');
  expect(await sandbox.requests('POST .*comment')).toHaveLength(2);
});

test("a comment that went through is no failure when the picture can't be loaded after it", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('diary-picture');
  await expect(shown(page, 'Comments (1)')).toBeVisible();
  // Set once the picture has loaded, so that later reads of it fail while the comment itself can
  // go through.
  await sandbox.rule({ method: 'GET', path: 'v6/image', status: 500, times: 9 });
  const comment = field(page, 'Comment');
  const release = await holdBack(page, /comment/);
  await comment.fill('Come along next time');
  await press(page, 'Send');
  // The field empties as soon as the comment is sent, before any answer. That lets a second text
  // be started, which the late answer must not wipe out.
  await expect(comment).toHaveValue('');
  await comment.fill('On Sunday?');
  release();
  await expect(shown(page, 'Comments (2)')).toBeVisible();
  await expect(page.getByText('Come along next time')).toBeVisible();
  await expect(comment).toHaveValue('On Sunday?');
  // At the opening, before the comment, and after it.
  await expect.poll(() => sandbox.requests('GET .*v6/image')).toHaveLength(3);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

// `read` matches the request that the editor makes before it sends anything, `sent` the one that
// carries the change.
for (const { entry, name, read, sent } of [
  { entry: 'diary-weight', name: 'Weight (kg)', read: /v3\/weight\/\d+/, sent: 'POST .*v3/weight' },
  { entry: 'diary-test', name: 'Plank, s', read: /test\/\d+/, sent: 'POST .*v5/test' },
]) {
  test(`an edit that is left before it is sent offers another try: ${entry}`, async ({ app, page, sandbox }) => {
    await app.open(entry);
    await chooseFromMenu(page, 'Edit');
    await field(page, name).fill('71');
    const release = await holdBack(page, read);
    const looking = page.waitForRequest(read);
    await press(page, /^(Save|Send)/);
    // Saving has begun and is waiting for its read, which is the moment to leave. The change is
    // sent after the release, with the editor already closed.
    await looking;
    await page.goBack();
    await expect(field(page, name)).toBeHidden();
    await sandbox.rule({ method: 'POST', path: 'v[35]/(weight|test)', drop: true });
    release();
    await app.answerAlert('Could not connect', 'Retry');
    // One dropped request and one from "Retry": the change outlives the page it was typed on.
    await expect.poll(() => sandbox.requests(sent)).toHaveLength(2);
  });
}

test("Fendra's editors lead back to its calendar", async ({ app, page }) => {
  await app.open('training-fendra');
  await add(page, 'Steps');
  await typeNumber('Steps', '6100')(page);
  // Saving must end on the calendar tab, where the new entry is then looked for.
  await expect(tab(page, 'Calendar')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /^Steps, 6100/).last()).toBeVisible();
});

test('a workout that is edited from its detail shows the change', async ({ app, page }) => {
  await app.open('diary-run');
  await chooseFromMenu(page, 'Edit');
  await field(page, /comment/i).fill('Windy on the way back');
  await press(page, /^Save/);
  await expect(button(page, 'Show all figures')).toBeVisible();
  // With no text field left, the comment found next is the one on the detail page and not the one
  // still in the editor.
  await expect(page.getByRole('textbox')).toHaveCount(0);
  await expect(shown(page, 'Windy on the way back')).toBeVisible();
});

test('an entry without a time is not given one when something else is changed', async ({ app, page, sandbox }) => {
  // A workout without a duration, given as the answer to every read in this test, so the editor
  // has none to start from.
  const climb = { id: demoEntryIds.run, type: 'sport', activity: 'Climbing', date: '2026-05-20', status: 'performed' };
  await sandbox.rule({ method: 'GET', path: `v6/workout/${climb.id}$`, body: { result: climb }, times: 9 });
  await app.open('diary-run');
  await chooseFromMenu(page, 'Edit');
  await expect(button(page, 'Time, Not set')).toBeVisible();
  await field(page, /comment/i).fill('Two falls');
  await press(page, /^Save/);
  // The entry travels as JSON text in one form field. Until a request has arrived the fallback
  // gives an empty object, so polling goes on instead of failing on the parse.
  const sent = async () => JSON.parse((await sandbox.requests('POST .*v5/workout')).at(-1)?.form.object ?? '{}');
  await expect.poll(async () => (await sent()).comment).toBe('Two falls');
  expect((await sent()).duration).toBeUndefined();
});

test('a link asks before it closes an editor with a typed comment, and Back is taken at its word', async ({
  app,
  page,
}) => {
  await app.open('training');
  await add(page, 'Weight');
  const weight = field(page, 'Weight (kg)');
  await weight.fill('71');
  // Changing the hash from within the page stands for a link opened from outside.
  await page.evaluate(() => {
    location.hash = 'pelno://social';
  });
  await app.answerAlert('Discard changes?', 'No');
  await expect(weight).toHaveValue('71');
  // The same unsaved weight that made the link ask is given up here without a question.
  await press(page, 'Back');
  await expect(weight).toBeHidden();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await press(page, /^Morning run/);
  await press(page, 'More actions', 'Edit');
  await field(page, 'Comment').fill('Along the lake');
  await page.evaluate(() => {
    location.hash = 'pelno://discover';
  });
  await app.answerAlert('Discard changes?', 'No');
  await expect(field(page, 'Comment')).toHaveValue('Along the lake');
});

test("a task's comment that was left while its save failed is sent again, or there at the next opening", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training');
  const card = button(page, /^Evening stretch/).last();
  // The first round types the comment, lets the save fail out of sight and cancels. The second
  // must find the comment in the field without typing, fails again and retries. That makes three
  // requests: two failed ones and the repeat.
  for (const answer of ['Cancel', 'Retry']) {
    await card.click();
    await press(page, 'Read more');
    if (answer === 'Cancel') await field(page, 'Comment').fill('Only the hips');
    await expect(field(page, 'Comment')).toHaveValue('Only the hips');
    await sandbox.rule({ method: 'POST', path: 'v5/task', status: 500 });
    const release = await holdBack(page, /v5\/task/);
    await press(page, 'Save as performed');
    // Leaves while the save is held back, so the failure is reported over the list and not in the
    // editor.
    await page.goBack();
    await expect(card).toBeVisible();
    release();
    await app.answerAlert('Failed', answer);
  }
  await expect.poll(() => sandbox.requests('POST .*v5/task')).toHaveLength(3);
  await card.click();
  await expect(shown(page, 'Only the hips')).toBeVisible();
});

test('an entry that was read to its end stands there again after its comments', async ({ app, page }) => {
  await app.open('diary-run');
  const comments = button(page, /Show all 2 comments$/);
  // Puts the pointer over the entry, as the wheel scrolls whatever lies beneath it.
  await comments.hover();
  await page.mouse.wheel(0, 2000);
  // The scrolling needs a moment to come to rest; the position is read once, without waiting.
  await page.waitForTimeout(200);
  const place = await comments.boundingBox();
  await comments.click();
  await expect(page.getByText('Great pace, Alex!')).toBeVisible();
  await press(page, 'Back');
  // The box is measured from the edge of the window, so an equal one means that the entry is
  // scrolled to the same place as before.
  expect(await comments.boundingBox()).toEqual(place);
});

/*
 * Checks the profile menu, the settings forms and the ways of leaving an account against a sandbox
 * that records the requests it gets. Forms are filled through pick and the controls, and what was
 * sent is compared, by way of savedBodies and bodyOf, with the exact form body. A sandbox rule
 * makes a path fail or answer differently, and holdBack keeps a request waiting until the function
 * it returns is called. Both have to be in place before the press whose request they are meant
 * for. Many of the later tests are made from tables, one test for each row or key.
 */
import { expect, type Page } from '@playwright/test';
import type { SandboxClient } from '@test/SandboxClient';
import type { EditionId } from '@/config/editions';
import { button, field, idleButton, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

/**
 * The group's name must match exactly, and the buttons come in the order of the document, which
 * lets a test compare the whole list of rows.
 */
const rowsOf = (page: Page, group: string) => page.getByRole('group', { name: group, exact: true }).getByRole('button');

/**
 * A row is found by its name followed by a comma and the current value, as in "Distance,
 * Imperial". The name goes into the pattern unescaped, so characters with a meaning in patterns
 * would not be taken literally.
 */
async function pick(page: Page, name: string, choice: string) {
  await press(page, new RegExp(`^${name}, `));
  await page.getByRole('radio', { name: choice, exact: true }).click();
  await press(page, 'Select');
  // The list of choices must be gone before the caller goes on, or the next press could meet it
  // instead of the form.
  await expect(page.getByRole('radio')).toHaveCount(0);
}

/**
 * Refused attempts are in the list too: a save that fails and is then repeated gives two bodies.
 */
const savedBodies = async (sandbox: SandboxClient) =>
  (await sandbox.requests('me/preferences')).map(({ body }) => body);

/**
 * For { reports: '2week' } the JSON is [{"key":"reports","value":"2week"}], which is then
 * percent-encoded. Order and type both count: false stays without quotes, while the height '180'
 * is sent as a string.
 */
const bodyOf = (values: object) =>
  `preferences=${encodeURIComponent(JSON.stringify(Object.entries(values).map(([key, value]) => ({ key, value }))))}`;

const storage = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));
/**
 * One match is enough to show that something of the member is left in storage. The tests also look
 * for single marks before the member leaves, so that their absence afterwards means something.
 */
const TRACES = /access-|refresh-|zezo-|webview-|Alex|Berg|demo@example/;

test('the menu shows how far the achievements have come meanwhile', async ({ app, page, sandbox }) => {
  await app.open('profile-menu');
  await expect(button(page, /^Creature of habit.*76/)).toBeVisible();
  const tier = { title: 'Creature of habit', description: '', amount: 50, progress: 45, rewards: [] };
  // The rule must stand before comeBack, which makes the menu ask again. Progress 45 of 50 is 90
  // percent, the number expected in place of 76.
  await sandbox.rule({ path: 'zezo/achievements', body: { result: [{ title: 'Regular', tiers: [tier] }] } });
  await app.comeBack();
  await expect(button(page, /^Creature of habit.*90/)).toBeVisible();
});

test('achievements that come late move nothing in the menu', async ({ app, page }) => {
  const release = await holdBack(page, /zezo\/achievements/);
  await app.open('profile-menu');
  const below = page.getByText('Quick connect');
  // Measured while the answer is still held back. Position and size must be the same afterwards,
  // so the room for the achievements has to be kept free from the start.
  const before = await below.boundingBox();
  release();
  await expect(button(page, /^Creature of habit/)).toBeVisible();
  expect(await below.boundingBox()).toEqual(before);
});

test('a new name and picture show in the menu, and a failed save keeps the form', async ({ app, page, sandbox }) => {
  await app.open('profile-menu');
  await press(page, 'Account settings');
  // The ampersand would split the form body if it were not encoded, and the ë is outside ASCII.
  // Both must arrive as typed.
  await field(page, 'First name').fill('Zoë & Co');
  await field(page, 'Height (cm)').fill('18a');
  // Moving on takes the focus from the height, so the message has to come without a press on Save,
  // which is disabled by then.
  await field(page, 'Last name').focus();
  await expect(page.getByText('Must be digits.')).toBeVisible();
  await expect(button(page, 'Save')).toBeDisabled();
  await field(page, 'Height (cm)').fill('180');

  // The reload that follows an upload must leave what has been typed.
  await press(page, 'Change profile picture');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from library');
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: await page.screenshot() });
  await expect(page.locator('img[src*="/media/upload/"]:visible').first()).toBeVisible();

  // Without times the rule is used up by one request, so the second Save below goes through.
  await sandbox.rule({ path: 'me/preferences', status: 500 });
  await press(page, 'Save');
  await app.answerAlert('Something went wrong when the values were saved.');
  await expect(idleButton(page, 'Save')).toBeEnabled();
  await press(page, 'Back');
  // After No the form is still there with the typed name, though the save has failed and Back was
  // pressed.
  await app.answerAlert('Discard changes?', 'No');
  await expect(field(page, 'First name')).toHaveValue('Zoë & Co');

  await press(page, 'Save', 'Saved');
  // The form sends all of these fields, also those that nobody touched, in this order. The same
  // body is expected twice, once for the refused save and once for the good one, so the failure
  // has lost nothing.
  const body = bodyOf({
    firstname: 'Zoë & Co',
    lastname: 'Berg',
    email: 'demo@example.com',
    gender: 'female',
    birth_date: '1991-04-17',
    length: '180',
    country: 'SE',
  });
  await press(page, 'Back');
  await expect(page.getByText('Zoë & Co Berg')).toBeVisible();
  await press(page, 'Close');
  await expect(button(page, 'My profile').locator('img')).toHaveAttribute('src', /media\/upload/);
  expect(await savedBodies(sandbox)).toEqual([body, body]);
});

const firstScreens: [name: string, edition: EditionId][] = [
  ['notifications', 'torvane'],
  ['store-channel', 'torvane'],
  ['profile', 'yolmi'],
  ['gamification-hub', 'kelstad'],
];

for (const [name, edition] of firstScreens) {
  test(`${edition}'s tab with ${name} leads to the profile menu`, async ({ app, page }) => {
    await app.open(name, { edition });
    await press(page, 'My profile');
    await expect(button(page, 'Log out')).toBeVisible();
  });
}

test('without a saved member, a profile that cannot be loaded says so, and comes by itself', async ({ app, page }) => {
  await app.open('profile');
  await expect(page.getByText('Alex Berg').first()).toBeVisible();
  // As after an update of the app.
  await page.addInitScript(() => localStorage.removeItem('root/home'));
  // The pattern asks for a question mark after me, so only requests with a query are cut off. An
  // aborted request looks like a lost connection and has no status at all.
  await page.route(/user\/me\?/, (route) => route.abort());
  // The init script runs on each load before the app's own scripts, so the app starts here without
  // the saved member.
  await app.start('yolmi');
  await tab(page, 'Me').click();
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(page.getByText('Unknown')).toHaveCount(0);
  await page.unroute(/user\/me\?/);
  // Retry is not pressed. Once the route is gone, the profile has to arrive through an attempt
  // that the app makes itself.
  await expect(page.getByText('Alex Berg').first()).toBeVisible();
});

test('the unit form closes after a save, and the diary follows it', async ({ app, page, sandbox }) => {
  await app.open('training');
  await expect(button(page, /^Morning run, .* 6.4 km/)).toBeVisible();
  await press(page, 'My profile', 'Account settings', 'Unit settings');
  await pick(page, 'Weight', 'Stones');
  // This failure takes the first Save, which carries Stones. The form must stay open, as the next
  // picks are made in it.
  await sandbox.rule({ path: 'me/preferences', status: 500 });
  await press(page, 'Save');
  await app.answerAlert('Something went wrong');

  await pick(page, 'Distance', 'Imperial');
  await pick(page, 'Weight', 'Pounds');
  await press(page, 'Save');
  // This row belongs to the page beneath, so seeing it means that the form has closed.
  await expect(button(page, 'Unit settings')).toBeVisible();
  // Index 0 is the refused save. The second carries both new choices, and the body measurements as
  // well, which were not touched and stay at cm.
  expect((await savedBodies(sandbox))[1]).toBe(
    bodyOf({ unit_distance: 'miles', unit_weight: 'lbs', unit_measures: 'cm' }),
  );

  await press(page, 'Back', 'Close');
  // 6.4 km are 3.98 miles, shown as 4 mi.
  await expect(button(page, /^Morning run, .* 4 mi/)).toBeVisible();
});

test('Back during a save asks nothing and closes one page, and a failure offers the choice again', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training');
  await press(page, 'My profile', 'Account settings');
  // This text is never saved. It waits in the form beneath to show that neither a late failure nor
  // a Retry clears it.
  await field(page, 'First name').fill('Typed');
  await press(page, 'Unit settings');
  await pick(page, 'Distance', 'Imperial');
  // Two failures are needed: the first is answered with Cancel, the second with Retry, and the
  // third request then goes through.
  await sandbox.rule({ path: 'me/preferences', status: 500, times: 2 });
  const first = await holdBack(page, /me\/preferences/);
  // The save is still held back, so Back is pressed while its outcome is open. It must lead
  // straight to the account form without a question.
  await press(page, 'Save', 'Back');
  await expect(field(page, 'First name')).toBeVisible();
  first();
  await app.answerAlert('Something went wrong', 'Cancel');
  await expect(field(page, 'First name')).toHaveValue('Typed');

  await press(page, 'Unit settings');
  // The first save failed and was given up, yet the form offers Imperial again instead of the
  // saved value.
  await expect(button(page, /^Distance.*Imperial/)).toBeVisible();
  const second = await holdBack(page, /me\/preferences/);
  await press(page, 'Save', 'Back');
  await expect(field(page, 'First name')).toBeVisible();
  second();
  await app.answerAlert('Something went wrong', 'Retry');
  // Two refused requests and the one that Retry sends make three.
  await expect.poll(() => savedBodies(sandbox)).toHaveLength(3);
  await expect(field(page, 'First name')).toHaveValue('Typed');
});

test("a typed name is asked for before the system's back or a link drops it", async ({ app, page }) => {
  await app.open('training');
  await press(page, 'My profile', 'Account settings');
  await field(page, 'First name').fill('Typed');
  // This is the browser's own step back through the history, not the Back button of the page.
  await page.goBack();
  await app.answerAlert('Discard changes?', 'No');
  // Changing the hash adds to the history without reloading the page, so the typed name is lost
  // only if the app itself leaves the form.
  await page.evaluate(() => {
    location.hash = 'pelno://social';
  });
  await app.answerAlert('Discard changes?', 'No');
  await expect(field(page, 'First name')).toHaveValue('Typed');
  // Two refusals must have left the history in order: this third try asks again and, after Yes,
  // ends on the menu from which the form was opened.
  await page.goBack();
  await app.answerAlert('Discard changes?', 'Yes');
  await expect(button(page, 'Account settings')).toBeVisible();
});

test('the profile tells the weight in the unit that the member has chosen', async ({ app, page }) => {
  await app.open('unit-settings', { edition: 'yolmi' });
  await pick(page, 'Weight', 'Pounds');
  await press(page, 'Save');
  await app.open('profile');
  await expect(page.getByText(/^Weight: 1\d\d.* lb$/)).toBeVisible();
});

test('a settings form shows what another phone has saved, and undoes nothing of it', async ({ app, page, other }) => {
  const onOtherPhone = async (name: string, choice: string) => {
    await other.app.open('unit-settings');
    await pick(other.page, name, choice);
    await press(other.page, 'Save');
    // The form closes when its save is done. Without this wait the first phone could look before
    // the new value is there.
    await expect(button(other.page, 'Save')).toHaveCount(0);
  };
  await app.open('training');
  await press(page, 'My profile', 'Account settings');
  await expect(field(page, 'First name')).toHaveValue('Alex');
  await onOtherPhone('Distance', 'Imperial');
  await press(page, 'Unit settings');
  await expect(button(page, /^Distance.*Imperial/)).toBeVisible();

  await onOtherPhone('Weight', 'Pounds');
  // This form was opened before the other phone saved the weight, so it may still hold the old
  // one. Its save must change the body measurements and leave Pounds in place.
  await pick(page, 'Body measurements', 'Imperial');
  await press(page, 'Save');
  await press(page, 'Unit settings');
  for (const saved of [/^Distance.*Imperial/, /^Weight.*Pounds/, /^Body measurements.*Imperial/]) {
    await expect(button(page, saved)).toBeVisible();
  }
});

test("Fendra's privacy form sends the two settings that it hides, too", async ({ app, page, sandbox }) => {
  await app.open('privacy-settings-fendra');
  // Three rows are shown, but the body below has five settings. The two without a row must be sent
  // along with their values.
  await expect(button(page, /^Who can see/)).toHaveCount(3);
  await pick(page, 'Who can see my training', 'Friends');
  await press(page, 'Save');
  await expect(button(page, 'Saved')).toBeVisible();
  expect(await savedBodies(sandbox)).toEqual([
    bodyOf({ show_name: 'all', show_age: 'none', show_sex: 'none', show_maps: 'friends', show_training: 'friends' }),
  ]);
});

test('notification settings stay as saved, also when the reload fails', async ({ app, page, sandbox }) => {
  await app.open('notification-settings');
  await pick(page, 'E-mail notifications', 'No');
  await pick(page, 'E-mail reports', 'Every two weeks');
  const goOn = await holdBack(page, /me\/preferences/);
  // The wait is set up before the press, as the request could otherwise be gone before anyone
  // listens.
  const saving = page.waitForRequest(/me\/preferences/);
  await press(page, 'Save');
  await saving;
  // The rule comes while the save is held back, so it cannot hit the requests that opened the
  // page. What it meets is the reload after the save.
  await sandbox.rule({ path: 'user/me$', status: 500 });
  goOn();
  await expect(button(page, 'Saved')).toBeVisible();
  expect(await savedBodies(sandbox)).toEqual([bodyOf({ notification_emails: false, reports: '2week' })]);

  await pick(page, 'E-mail reports', 'Every month');
  await expect(button(page, 'Save')).toBeVisible();
  // Going back to the saved choice makes the button say Saved again: the form compares values and
  // does not just remember that it was touched.
  await pick(page, 'E-mail reports', 'Every two weeks');
  await expect(button(page, 'Saved')).toBeVisible();
});

test('a refused code stays in its field, and a redeemed one goes', async ({ app, page, sandbox }) => {
  await app.open('menu');
  // left is what the field must hold after the alert: empty when the code has been taken, and
  // exactly what was typed, blanks included, when it has not.
  const send = async (code: string, answer: string, left: string) => {
    await field(page, 'Code').fill(code);
    await press(page, 'Send');
    await app.answerAlert(answer);
    await expect(field(page, 'Code')).toHaveValue(left);
  };
  await send('  ', 'Type a code', '  ');
  await send('NOPE', 'NOPE - There is no such code', 'NOPE');
  // Blanks around the code do no harm. The same code is refused on the next line because it has
  // been used here.
  await send(' studio ', 'You are connected to the channel Harbour Studio', '');
  await send('studio', 'The code has been used', 'studio');
  // The connection is dropped up to nine times, so that a repeated request would not slip through.
  await sandbox.rule({ path: 'me/code', drop: true, times: 9 });
  await send('SPRING', 'Failed', 'SPRING');

  await expect(button(page, 'User onboarding')).toHaveCount(0);
  // When the profile's card sends this word to the server in the next test, it comes back with
  // 404. Here it must bring up a new row and empty the field.
  await send('tumbrek', 'Experimental features activated.', '');
  await expect(button(page, 'User onboarding')).toBeVisible();
});

test("the profile's code card announces nothing and keeps its text", async ({ app, page, sandbox }) => {
  await app.open('profile');
  await expect(page.getByRole('img', { name: /^Week \d+: \d+ min$/ })).toHaveCount(8);
  await field(page, 'Code').fill('tumbrek ');
  await press(page, 'Send');
  // The recorded status shows that the server has answered. Only after that does a missing alert
  // mean anything. The blank at the end is sent as typed.
  await expect.poll(() => sandbox.requests('me/code')).toMatchObject([{ form: { code: 'tumbrek ' }, status: 404 }]);
  await expect(field(page, 'Code')).toHaveValue('tumbrek ');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('signing out leaves nothing of the member', async ({ app, page }) => {
  await app.open('profile-menu');
  // The name and the achievement may be stored in either order. Waiting for both here gives the
  // checks after signing out something to miss.
  await expect.poll(() => storage(page)).toMatch(/Alex.*Creature of habit|Creature of habit.*Alex/);
  await press(page, 'Log out');
  await app.answerAlert('Are you sure you want to log out?', 'No');
  await press(page, 'Log out');
  await app.answerAlert('Are you sure you want to log out?', 'Yes');
  await expect(button(page, 'Account settings')).toHaveCount(0);
  // The check is repeated until storage is clear, since it may be emptied a little after the menu
  // has gone.
  await expect.poll(() => storage(page)).not.toMatch(TRACES);
  expect(await storage(page)).not.toContain('Creature of habit');
});

// Each router closes its menu in a way of its own.
for (const entry of ['profile-menu-marvo', 'profile-menu-quillon', 'menu-generic', 'chain-settings']) {
  test(`signing out from ${entry} ends on the way in`, async ({ app, page }) => {
    await app.open(entry);
    await press(page, 'Log out');
    await app.answerAlert('Are you sure you want to log out?', 'Yes');
    // The first button is worded differently in one of the apps, hence two beginnings. More than
    // one may match, and an expectation on several elements would fail without first().
    await expect(button(page, /^(log in|member at marvo)/i).first()).toBeVisible();
    await expect(button(page, 'Log out')).toHaveCount(0);
  });
}

test('a failed deletion says so, and one that works leaves nothing of the member', async ({ app, page, sandbox }) => {
  await app.open('delete-account');
  // The button on the page has the same name, so this one is looked for inside the dialog. The
  // locator is resolved at each use and serves both times that the dialog opens.
  const confirm = button(page.getByRole('dialog'), 'Delete my account');
  await press(page, 'Delete my account');
  await expect(confirm).toBeDisabled();
  await page.getByRole('checkbox').click();
  // Naming the method leaves other requests to the same path alone, such as those that read the
  // member.
  await sandbox.rule({ method: 'DELETE', path: 'user/me$', status: 500 });
  await confirm.click();
  await app.answerAlert('Failed');
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  // The token must still be in storage: a failed deletion does not sign the member out.
  expect(await storage(page)).toMatch(/access-/);

  await press(page, 'Delete my account');
  await page.getByRole('checkbox').click();
  await confirm.click();
  await expect(page.getByText('Account created')).toHaveCount(0);
  await expect.poll(() => storage(page)).not.toMatch(TRACES);
  expect(await sandbox.requests('DELETE .*user/me$')).toMatchObject([{ status: 500 }, { status: 200 }]);
});

test("Fendra's account row opens the chain's settings, with the links of the home gym's country", async ({
  app,
  page,
}) => {
  await app.open('profile-menu-fendra');
  await press(page, 'Account settings');
  await expect(page.getByText('Checked in Harbour')).toBeVisible();
  await expect(page.getByText('+46 70')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  for (const [row, address, heading] of [
    ['My pages', /chain-members\/no\/members\/sso\/\w+\?nomenu=1$/, 'My pages'],
    ['Find a gym', /chain\/no\/find-centre\/\?nomenu=1$/, 'Our gyms'],
    ['User terms', /chain\/no\/member-terms\//, 'Member terms'],
  ] as const) {
    // The first address must have at least one word character between sso/ and the question mark's
    // slash, which is the token. The test after this one expects the same place to be empty.
    await press(page, row);
    await expect(page.locator('iframe')).toHaveAttribute('src', address);
    await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText(heading);
    // The first of these addresses signs the member in.
    expect(await page.locator('iframe').evaluate((frame) => 'credentialless' in frame && frame.credentialless)).toBe(
      row === 'My pages',
    );
    await press(page, 'Back');
  }

  await press(page, 'Quick connect');
  await expect(page.getByRole('img', { name: 'QR code for member 204p9001' })).toBeVisible();
});

test("the link to the chain's member pages opens them also for a member without a token", async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.rule({ path: 'fendra/user/sso', body: { result: {} }, times: 9 });
  await app.open('chain-member-pages');
  // With an empty result there is no token, and the address is opened without one instead of not
  // at all.
  await expect(page.locator('iframe')).toHaveAttribute('src', /members\/sso\/\?nomenu=1$/);
});

// A row that no navigator handles is a console error, which fails the test.
for (const [entry, rows] of Object.entries({
  'profile-menu': [
    'Apps, services and devices',
    'Payments',
    'Help center',
    'Show more',
    /^Long way round/,
    'Privacy policy',
  ],
  'profile-menu-quillon': ['My letters'],
  'profile-menu-sorvik': ['Connect to your gym'],
  'menu-fendra': ['My training', 'Notifications'],
  profile: ['Show more', 'Start survey'],
  'chain-settings': [
    'Membership',
    'My gym',
    'Units',
    'Privacy',
    'My badges and rewards',
    'My training profile',
    /^Streak/,
  ],
})) {
  test(`the rows of ${entry} lead somewhere, and back`, async ({ app, page }) => {
    await app.open(entry);
    // The introduction to the gamification page would take the first Escape.
    await page.evaluate(() => localStorage.setItem('gamificationIntroShown', 'true'));
    for (const row of rows) {
      await press(page, row);
      // The Code field belongs to the entry page and serves as its mark: hidden means that the row
      // has opened something else, visible again means that Escape has led back.
      await expect(field(page, 'Code')).toBeHidden();
      await page.keyboard.press('Escape');
      await expect(field(page, 'Code')).toBeVisible();
    }
  });
}

/**
 * Only the rows between "Account settings" and "Help center" stand here, in the order in which
 * they are shown. An edition without an entry gets the single row that the test falls back on.
 */
const ownRows: Partial<Record<EditionId, string[]>> = {
  pelno: ['Apps, services and devices', 'Payments'],
  marvo: ['Book workouts (Marvo booking app)', 'Apps, services and devices', 'Payments'],
  sorvik: ['Apps, services and devices', 'Connect to your gym'],
  fendra: ['Apps, services and devices', 'My pages', 'Find gym'],
  kelstad: ['Gym & membership', 'Apps, services and devices'],
};

// All others say the same as Zenvik.
for (const edition of [...(Object.keys(ownRows) as EditionId[]), 'zenvik' as const]) {
  test(`the settings rows of ${edition}`, async ({ app, page }) => {
    await app.open('profile-menu', { edition });
    // The whole list is compared, so a missing, additional or misplaced row fails.
    await expect(rowsOf(page, 'Settings')).toHaveText([
      'Account settings',
      ...(ownRows[edition] ?? ['Apps, services and devices']),
      'Help center',
      'Log out',
    ]);
  });
}

for (const [edition, editable, hasLength, hasCountry] of [
  ['brekko', [], true, false],
  ['marvo', ['First name'], false, true],
  ['kovanta', ['First name', 'E-mail'], false, false],
  ['torvane', ['First name', 'E-mail'], true, true],
] as [EditionId, string[], boolean, boolean][]) {
  test(`the account form of ${edition}`, async ({ app, page }) => {
    await app.open(`account-${edition}`);
    for (const name of ['First name', 'E-mail']) {
      // With editable false the field must be there but read-only. For the first edition in the
      // table that goes for both fields.
      await expect(field(page, name)).toBeEditable({ editable: editable.includes(name) });
    }
    // Number turns true into 1 and false into 0, the count of such fields that the form should
    // have.
    await expect(field(page, 'Height (cm)')).toHaveCount(Number(hasLength));
    await expect(button(page, 'Country, Sweden')).toHaveCount(Number(hasCountry));
  });
}

for (const [entry, change, path] of [
  ['statistics-settings', (page: Page) => press(page, /^Hide /), /preferences/],
  ['challenge-activities', (page: Page) => page.getByRole('checkbox', { name: /^Running/ }).click(), /activities/],
  ['connection-fitbit', (page: Page) => page.getByRole('switch').first().click(), /preferences/],
  ['onboarding-personal', (page: Page) => field(page, 'First name').fill('Al'), /preferences/],
] as const) {
  test(`nothing is changed on "${entry}" while it is being saved`, async ({ app, page }) => {
    await app.open(entry);
    await change(page);
    // The hold is set after the change, so requests made while opening the page are not caught by
    // it.
    const release = await holdBack(page, path);
    await press(page, /^(Save|Next)$/);
    // The bar must be there as long as the request is held, and go once it is released.
    await expect(page.getByRole('progressbar', { name: 'Saving...' })).toBeVisible();
    release();
    await expect(page.getByRole('progressbar', { name: 'Saving...' })).toHaveCount(0);
  });
}

for (const [entry, name] of [
  ['chain-settings-kelstad', /profile (picture|image)/i],
  ['onboarding-personal', /^Add image/],
] as const) {
  test(`no second profile picture can be chosen on "${entry}" while the first is uploaded`, async ({ app, page }) => {
    await app.open(entry);
    const release = await holdBack(page, /profileimage/);
    await button(page, name).click();
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Select from library');
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: await page.screenshot() });
    await expect(button(page, name)).toHaveAttribute('aria-busy', 'true');
    // This click falls into the upload. Had it opened the choice of pictures, "Select from
    // library" would still be found after the upload has ended.
    await button(page, name).click();
    release();
    await expect(idleButton(page, name)).toBeVisible();
    await expect(button(page, 'Select from library')).toHaveCount(0);
  });
}

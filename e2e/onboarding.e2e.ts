/*
 * Walks through sign-up, sign-in, the onboarding pages and the questionnaire in a browser, and
 * reads from the sandbox what the app has posted. Steps are told apart by the "Step x of y" image,
 * so `expectStep` after a press shows that the flow has moved on, or that it has stayed after a
 * failure. Failures come from `sandbox.rule`, which answers for the service, or from `page.route`,
 * which cuts a request off in the browser. `holdBack` delays an answer until the test lets it go.
 */
import { expect, type Page } from '@playwright/test';
import type { Preference } from '@/api/user/records';
import { button, field, fill, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';
import { approveTerms, expectHeading, expectTabs } from './support/signIn';

const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

async function expectStep(page: Page, step: number, steps: number) {
  await expect(page.getByRole('img', { name: `Step ${step} of ${steps}` })).toBeVisible();
}

test('Pelno: sign up, go through the onboarding, sign out and sign in again', async ({ app, page, sandbox }) => {
  const account = { 'E-mail': 'tove@example.com', Password: 'p&ss wörd+1' };
  await app.start('pelno', 'ios');
  await press(page, 'Sign Up');
  await fill(page, { ...account, 'Confirm Password': account.Password });
  await press(page, 'Sign Up');
  await expectStep(page, 1, 6);
  await press(page, 'Next');

  await fill(page, { Code: 'NOPE' });
  await press(page, 'Send');
  await app.answerAlert('NOPE - ');
  // One that connects to nothing.
  await fill(page, { Code: 'WELCOME' });
  await press(page, 'Send');
  await app.answerAlert('The code has been added to your account');
  await fill(page, { Code: 'TEAM' });
  await press(page, 'Send');
  await app.answerAlert('Early Birds');
  await app.answerAlert('Step into spring');
  await expectHeading(page, 'Activated codes');
  await press(page, 'Next');

  // The comma in the weight is accepted and becomes a point, as the field shows 72.5 later. The
  // height is what stops the page, with an alert about digits.
  await fill(page, { 'Weight (kg)': '72,5', 'Height (cm)': 'tall' });
  await press(page, 'Next');
  await expect(page.getByRole('alert')).toContainText('digits');
  await fill(page, { 'Height (cm)': '181' });
  await radio(page, 'Other').click();
  // Makes the weight fail once. The page keeps its values, and the next press sends the weight
  // again, which is why two posts of 72.5 are expected at the end.
  await sandbox.rule({ method: 'POST', path: 'v3/weight', status: 500 });
  await press(page, 'Next');
  await app.answerAlert('Failed');
  await expect(field(page, 'Weight (kg)')).toHaveValue('72.5');
  await press(page, 'Next');

  await expect(button(page, 'Next')).toBeDisabled();
  await fill(page, { 'First name': 'Tove' });
  await press(page, 'Next', 'Allow notifications');
  await app.answerAlert('Notifications', /^Allow/);
  await press(page, 'Complete');
  await expect(tab(page, 'Discover').last()).toHaveAttribute('aria-selected', 'true');

  // Each post holds a JSON list of key and value pairs. The lists are joined in the order sent,
  // and `Object.fromEntries` lets a later value replace an earlier one, so the comparison is with
  // the final state and also fails on a key that wasn't expected.
  const saved = (await sandbox.requests('POST .*me/preferences')).flatMap(({ form }) =>
    JSON.parse(form.preferences ?? ''),
  );
  expect(Object.fromEntries(saved.map(({ key, value }) => [key, value]))).toEqual({
    length: '181',
    gender: 'other',
    firstname: 'Tove',
    lastname: '',
  });
  expect((await sandbox.requests('POST .*v3/weight')).map(({ form }) => form.value)).toEqual(['72.5', '72.5']);

  await tab(page, 'My training').click();
  await press(page, /profile/i, 'Log out');
  await app.answerAlert('Are you sure you want to log out?', 'Yes');
  await expectHeading(page, 'Log In');
  await expect(field(page, 'E-mail')).toHaveValue('');
  await fill(page, account);
  await approveTerms(page);
  await press(page, 'Log In');
  await expectTabs(page);
});

/**
 * The record that `user/me` gives in the first case. The second case gets a 500 instead, and then
 * no value may be posted, hence the empty object.
 */
const stored = { body: { result: { user: { id: 1, gender: 'female', country: 'NO' } } } };
for (const [name, record, saved] of [
  ['has come since', stored, { gender: 'female', country: 'NO' }],
  ['could not be loaded', { status: 500 }, {}],
] as const) {
  test(`Brekko ID: after a sign-up, the page saves nothing over a record that ${name}`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open('login-brekko');
    await sandbox.rule({ path: 'user/me$', times: 9, ...record });
    // Holds the request for the record until `accept` is called, so the page about the member is
    // reached before the record is known.
    const accept = await holdBack(page, /user\/me\?/);
    const frame = page.frameLocator('iframe');
    await press(frame, 'Create a Brekko ID');
    await fill(frame, { 'First name': 'Tove', 'Last name': 'Lind', 'E-mail': 'tove@example.com', Password: 'secret' });
    await press(frame, 'Create a Brekko ID');
    await press(page, 'Next', 'Skip this');
    await expectHeading(page, 'Tell us a bit about yourself.');
    // Starts to listen before the request is let go. The other way round, the answer could pass
    // unnoticed and the test would wait in vain.
    const answer = page.waitForResponse(/user\/me\?/);
    accept();
    await answer;
    await press(page, 'Next');
    await expectHeading(page, 'Make your app more personal');
    const [sent] = await sandbox.requests('POST .*me/preferences');
    const values: Preference[] = JSON.parse(sent?.form.preferences ?? '');
    expect(Object.fromEntries(values.map(({ key, value }) => [key, value]))).toEqual(saved);
  });
}

test('Brekko: the page that asks for no name lets a member without one pass', async ({ app, page, sandbox }) => {
  await sandbox.rule({ path: 'v3/user/', body: { user: { id: 1 } }, times: 9 });
  await app.open('onboarding-personal-brekko');
  await press(page, 'Next');
  await expectHeading(page, 'All done!');
});

test("Sorvik: the gym's login stays after a refusal and moves on when it has worked", async ({ app, page }) => {
  await app.open('onboarding-sorvik');
  await press(page, 'Next');
  await fill(page, { 'E-mail': 'kim', Password: 'wrong' });
  await press(page, 'Next');
  await app.answerAlert('Failed');
  await expect(field(page, 'E-mail')).toHaveValue('kim');
  await fill(page, { Password: 'demo-password' });
  await press(page, 'Next');
  await expectHeading(page, 'Tell us a bit about yourself.');
});

/**
 * Drags 270 pixels to the left, from 370 to 100, at one height. The eight steps send moves in
 * between, as a finger would, instead of a single jump.
 */
async function swipeOn(page: Page): Promise<void> {
  await page.mouse.move(370, 90);
  await page.mouse.down();
  await page.mouse.move(100, 90, { steps: 8 });
  await page.mouse.up();
}

test('Fendra: a swipe on saves what was typed about the member', async ({ app, page, sandbox }) => {
  await app.open('onboarding-fendra');
  await press(page, 'Next');
  await fill(page, { 'Height (cm)': '181' });
  await swipeOn(page);
  await expectStep(page, 3, 8);
  const [saved] = await sandbox.requests('me/preferences');
  expect(saved?.form.preferences).toContain('{"key":"length","value":"181"}');
});

test('Fendra: the answers are saved before the flow goes on, and a swipe counts as "Next"', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training-profile');
  // Waits until the member's earlier answer, the third option, is ticked before another one is
  // chosen.
  await expect(page.getByRole('radio').nth(2)).toBeChecked();
  await expect(button(page, 'Back')).toHaveCount(0);
  await page.getByRole('radio').first().click();
  await press(page, 'Next');
  await expectStep(page, 2, 6);

  await swipeOn(page);
  await expectStep(page, 3, 6);
  await page.getByRole('radio').first().click();
  await swipeOn(page);
  await expectStep(page, 4, 6);
  await press(page, 'Next');

  await sandbox.rule({ method: 'POST', path: 'user/attribute', status: 500 });
  await press(page, 'Save');
  await app.answerAlert('Failed');
  await expectStep(page, 5, 6);
  await press(page, 'Save', 'Complete');
  await expect(page.getByText('All done!')).toHaveCount(0);

  const sent = (await sandbox.requests('POST .*user/attribute')).at(-1);
  // Steps 1 and 3 had their first option chosen, which gives MOBILITY and HIGH. Steps 2 and 4 were
  // passed untouched and keep WELLBEING and INTERMEDIATE.
  expect(JSON.parse(sent?.query.value ?? '')).toEqual([
    { question: 'WHAT', answer: 'MOBILITY' },
    { question: 'WHY', answer: 'WELLBEING' },
    { question: 'FREQUENCY', answer: 'HIGH' },
    { question: 'EXPERIENCE', answer: 'INTERMEDIATE' },
  ]);
});

test('Fendra: a question that was passed while the earlier answers could not be read keeps its own', async ({
  app,
  page,
  sandbox,
}) => {
  // Cuts off both the reading and the saving of the answers in the browser, so neither reaches the
  // sandbox.
  await page.route(/user\/attribute/, (route) => route.abort());
  const pass = () => press(page, 'Next', 'Next', 'Next', 'Next', 'Save');
  await app.open('training-profile');
  await pass();
  // With no answer chosen, Save goes on although a post would be cut off here, so none was needed.
  await expect(button(page, 'Complete')).toBeVisible();
  expect(await sandbox.requests('POST .*user/attribute')).toEqual([]);

  await app.open('training-profile');
  // One choice is enough to make Save post, and so to fail while the route is cut off. Once it is
  // open again, the single post holds the new answer and the three earlier ones.
  await page.getByRole('radio').first().click();
  await pass();
  await app.answerAlert('Failed');
  await page.unroute(/user\/attribute/);
  await press(page, 'Save');
  await expect.poll(() => sandbox.requests('POST .*user/attribute')).toHaveLength(1);
  const [sent] = await sandbox.requests('POST .*user/attribute');
  expect(JSON.parse(sent?.query.value ?? '').map(({ answer }: { answer: string }) => answer)).toEqual([
    'MOBILITY',
    'WELLBEING',
    'WEEKLY',
    'INTERMEDIATE',
  ]);
});

test('the questionnaire can be tried again after each failure, and posts what was chosen', async ({
  app,
  page,
  sandbox,
}) => {
  await app.installClock();
  // One failure for each of three requests: the first is met on opening, the second after the
  // weight, the third at the last Next.
  await sandbox.rule({ path: 'v3/filtration', status: 500 });
  await sandbox.rule({ path: 'me/preferences', status: 500 });
  await sandbox.rule({ path: 'me/filtration', status: 500 });
  await app.open('questionnaire');
  await app.answerAlert('Failed');
  await press(page, 'Retry');
  await expectStep(page, 1, 7);
  await press(page, 'Next');

  await fill(page, { 'Weight (kg)': '70' });
  await press(page, 'Next');
  await app.answerAlert('Failed');
  await expect(field(page, 'Weight (kg)')).toHaveValue('70');
  await press(page, 'Next');
  await expectStep(page, 3, 7);
  await press(page, 'Back', 'Next');

  // Four goals are pressed and one is taken out again, yet the final post holds two objectives,
  // [1, 5], so presses and objectives don't match one to one.
  await press(page, 'Keep fit', 'Get stronger', 'Stress less', 'Lose weight', 'Remove Keep fit', 'Next');
  await expectStep(page, 4, 7);
  await press(page, 'Next');
  await radio(page, '1-2').click();
  await press(page, 'Next');
  await expectStep(page, 6, 7);
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Outside' }).click();
  await press(page, 'Next', 'Yoga');

  await expect(page.getByText('There are 4 more activities')).toBeVisible();
  await expect(button(page, 'Badminton')).toHaveCount(0);
  await page.getByPlaceholder('Search for an activity').fill('Bad');
  await press(page, 'Badminton', 'Next');
  await app.answerAlert('Failed');
  await press(page, 'Next');
  await expectHeading(page, 'Setting up the store');
  // The page that sets up the store gives way after a while, and the installed clock lets the test
  // skip that wait.
  await page.clock.fastForward(5000);
  await expect(tab(page, 'Discover').last()).toHaveAttribute('aria-selected', 'true');

  // Next was pressed three times on the weight's page, once in vain, once again and once after
  // Back, and still the weight is posted once.
  expect(await sandbox.requests('POST .*v3/weight')).toHaveLength(1);
  expect(JSON.parse((await sandbox.requests('POST .*me/filtration')).at(-1)?.form.setup ?? '')).toEqual({
    objectives: [1, 5],
    level: 'medium',
    frequency: 'frequency_1',
    duration: 'duration_2',
    interests: [103, 124],
    locations: ['outside'],
  });
});

/*
 * Walks through signing in, signing up, resetting a password and linking accounts, in the editions
 * that differ in these ways. Most tests go through refusals first and then on to success on the
 * same form, so they also check that the input and the buttons survive a failure. Success is read
 * from the tabs or from a heading, and the requests recorded by `sandbox` tell what was sent and
 * how often. The steps within a test build on each other, since accounts made and codes used
 * earlier decide the later answers.
 */
import { expect, type Page } from '@playwright/test';
import { button, field, fill, press, pressTwice } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';
import { approveTerms, expectHeading, expectTabs } from './support/signIn';

/**
 * The keys are the labels of the fields, which lets `fill` take the whole object.
 */
const demo = { 'E-mail': 'demo@example.com', Password: 'demo-password' };
/**
 * The `&`, the space, the `ö` and the `+` each change or break a value that is sent unencoded; a
 * bare `+`, for one, is read as a space in form data.
 */
const newPassword = { Password: 'p&ss wörd+1', 'Confirm Password': 'p&ss wörd+1' };

/**
 * Fills in the form inside the frame and presses the button named by `action`, which differs
 * between logging in, creating and connecting. It returns after the press without waiting for an
 * outcome, so the caller has to check for that itself.
 */
async function sendBrekkoForm(page: Page, email: string, password: string, action: string) {
  const frame = page.frameLocator('iframe');
  await frame.getByLabel('E-mail').fill(email);
  await frame.getByLabel('Password').fill(password);
  await press(frame, action);
}

test('the login form asks for consent and both fields, explains each refusal and keeps the input', async ({
  app,
  page,
  sandbox,
}) => {
  await app.start('sorvik');
  await press(page, 'Log In');
  await page.getByRole('link', { name: 'terms & conditions' }).click();
  await expect(page.frameLocator('iframe').getByText('Terms of use')).toBeVisible();
  await press(page, 'Back');
  // Both ways of logging in have to stop at the missing consent.
  for (const name of ['Log In', 'Log in with Facebook']) {
    await press(page, name);
    await app.answerAlert('You need to approve the terms & conditions to log in.');
  }
  await approveTerms(page);
  await press(page, 'Log In');
  await expect(page.getByText('E-mail is required.')).toBeVisible();
  await expect(page.getByText('Password is required.')).toBeVisible();
  // The presses without consent or without input were all settled in the app, so no login request
  // has gone out.
  expect(await sandbox.requests('oauth')).toEqual([]);

  // The address decides which refusal comes back. `way` is the button that closes the alert: those
  // with "Cancel" have no further step taken here. After each one the focus must be back on the
  // button and both fields unchanged.
  for (const [email, message, way] of [
    ['demo@example.com', 'Incorrect password.', 'OK'],
    ['nobody@example.com', 'Incorrect e-mail/username.', 'OK'],
    ['2226@example.com', 'Username or password is incorrect.', 'OK'],
    ['5010@example.com', 'Username or password is incorrect.', 'OK'],
    ['5011@example.com', 'user not found', 'OK'],
    ['5012@example.com', 'found but not activated', 'Cancel'],
    ['5021@example.com', 'Account is blocked.', 'OK'],
    ['5022@example.com', 'Email duplicates.', 'OK'],
    ['5049@example.com', 'You need an active membership', 'Cancel'],
  ] as const) {
    await fill(page, { 'E-mail': email, Password: 'wrong' });
    await press(page, 'Log In');
    await app.answerAlert(message, way);
    await expect(button(page, 'Log In')).toBeFocused();
    await expect(field(page, 'E-mail')).toHaveValue(email);
    await expect(field(page, 'Password')).toHaveValue('wrong');
  }

  await fill(page, demo);
  // Enter in the password field has to send the form just as the button does.
  await field(page, 'Password').press('Enter');
  await expectTabs(page);
});

test('a double press sends once, the watchdog frees the button, a late success signs in, and no password is kept', async ({
  app,
  page,
}) => {
  // Collects the console's output from the start, so that it can be searched for the password at
  // the end.
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));
  const waiting: (() => Promise<void>)[] = [];
  // Each token request is parked as a function that lets it go on when called. Until then the app
  // gets no answer, and the length of the list tells how many requests were sent.
  await page.route('**/oauth/token*', (route) => void waiting.push(() => route.continue()));
  await app.installClock();

  await app.start('quillon');
  await fill(page, demo);
  await approveTerms(page);
  await pressTwice(page, 'Log In');
  await expect(button(page, 'Logging in...')).toHaveAttribute('aria-busy', 'true');
  // Jumps past the waiting time without spending it. The request is still parked, so the alert
  // comes from the app's own timer.
  await page.clock.fastForward(15_000);
  await app.answerAlert('Whoops!');
  await expect(button(page, 'Log In')).toBeEnabled();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // One parked request for two presses: the second press sent nothing.
  expect(waiting).toHaveLength(1);

  // Lets the request through after the app has given up on it; the late success must still sign
  // in.
  await waiting[0]?.();
  await expectTabs(page);
  // Given as a string, the expression is evaluated in the page and needs no type for
  // `window.reports`.
  const kept = () => page.evaluate('JSON.stringify([localStorage, sessionStorage, window.reports])');
  // Waits until the member's data has been stored. Searching for the password before that would
  // pass on empty storage.
  await expect.poll(kept).toContain('alexberg');
  expect(`${await kept()} ${logged}`).not.toContain(demo.Password);
});

test('Facebook and Apple end silently when cancelled, know no account at first, and sign up', async ({ app, page }) => {
  await app.start('kovanta', 'ios');
  await press(page, 'Log In');
  await approveTerms(page);
  // `told` is the extra alert that follows a failure. It is undefined for the second way, whose
  // failure must stay as silent as a cancellation.
  for (const [name, failure, told] of [
    ['Log in with Facebook', 'Refuse to be tracked', 'you can continue with your e-mail'],
    ['Sign in with Apple', 'Fail', undefined],
  ] as const) {
    for (const ending of ['Cancel', failure, 'Continue']) {
      await press(page, name);
      await app.answerAlert(name, ending);
      if (told && ending === failure) await app.answerAlert(told);
    }
    // Only the last ending, "Continue", leads here: the sign-in itself works, but no account
    // belongs to it yet. The count of zero then makes sure that no alert from the earlier endings
    // is still to come.
    await app.answerAlert('There is no');
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  }

  for (const name of ['Sign up with Facebook', 'Sign up with Apple']) {
    await app.open('signup-kovanta', { os: 'ios' });
    await press(page, name);
    await app.answerAlert('Choose how it ends', 'Continue');
    await expectHeading(page, 'Welcome!');
  }

  // Signing up once more with Facebook signs in.
  await app.open('signup-kovanta');
  await press(page, 'Sign up with Facebook');
  await app.answerAlert('Choose how it ends', 'Continue');
  await expectTabs(page);
});

test('a forgotten password: an unknown address, then the confirmation and the way back', async ({
  app,
  page,
  sandbox,
}) => {
  await app.start('ostavo');
  await press(page, 'Forgot password?');
  await expectHeading(page, 'Reset Password');
  await fill(page, { 'E-mail': 'nobody@example.com' });
  await pressTwice(page, 'Send');
  await app.answerAlert('Incorrect e-mail.');
  // The double press must not leave a second alert behind the first. At the end there are two
  // requests in all: one for the unknown address and one for the known one.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(field(page, 'E-mail')).toHaveValue('nobody@example.com');

  await fill(page, { 'E-mail': 'demo@example.com' });
  await press(page, 'Send');
  await expect(page.getByText('We have sent you an e-mail')).toBeVisible();
  await press(page, 'Log In');
  await expect(button(page, 'Forgot password?')).toBeVisible();
  expect(await sandbox.requests('requestnewpassword')).toHaveLength(2);
});

test('"Later" opens the tabs without an account, on iOS only', async ({ app, page }) => {
  await app.start('pelno', 'android');
  // Waiting for this button makes sure that the page is there, so that the absence of "Later"
  // means something.
  await expect(button(page, 'Sign Up')).toBeVisible();
  await expect(button(page, 'Later')).toHaveCount(0);
  await app.start('pelno', 'ios');
  await press(page, 'Later');
  await expectTabs(page);
});

test('Marvo: a member picks an association, proves the membership with a code and signs up', async ({
  app,
  page,
  sandbox,
}) => {
  // Set before the start, so the first loading of the associations fails and Retry has to fetch
  // them.
  await sandbox.rule({ path: 'marvo/associations', status: 500 });
  await app.start('marvo');
  await press(page, 'Member at Marvo', 'Retry', 'Marvo Granholm');
  await expect(page.getByText('your booking details')).toBeVisible();
  // This association offers no sign-up in the app, so the test goes back and takes another one
  // that does.
  await expect(button(page, 'Sign Up')).toHaveCount(0);
  await press(page, 'Back', 'Marvo Björkvik', 'Sign Up');

  // `Code` has a capital because the shorthand `{ Code }` makes it the label of the field. A
  // refused code has to stay in the field for correction.
  for (const [Code, message] of [
    ['WRONG', 'This code is not valid for this association'],
    ['USED', 'already been used'],
  ] as const) {
    await fill(page, { Code });
    await press(page, 'Send');
    await app.answerAlert(message);
    await expect(field(page, 'Code')).toHaveValue(Code);
  }
  await fill(page, { Code: 'MEMBER1' });
  await press(page, 'Send');
  // The spaces around the address are there on purpose: the request checked at the end must carry
  // it without them.
  await fill(page, { ...newPassword, 'E-mail': ' tove@example.com ' });
  // The code is used once the account is there, though the app hasn't heard of it.
  await sandbox.rule({ path: 'user/register', drop: true, afterwards: true });
  await press(page, 'Sign Up');
  await app.answerAlert('Could not connect');
  // The first attempt has already made the account and used up the code, so this one must end in
  // the welcome and not in a complaint about either.
  await press(page, 'Sign Up');
  await expectHeading(page, 'Welcome!');
  const [sent] = await sandbox.requests('register');
  expect(sent?.query).toMatchObject({ email: 'tove@example.com', code: 'MEMBER1', association_id: '1' });
});

test('Marvo: the digital sign-up is checked before it is sent, and a taken address leads to the sign-in', async ({
  app,
  page,
  sandbox,
}) => {
  await app.start('marvo');
  await press(page, 'Not a member', 'Sign Up');
  await expect(page.getByText('Mandatory field')).toBeVisible();
  // The confirmation is left out, so the two passwords differ. Neither this nor the empty form
  // before it may send a request.
  await fill(page, { 'E-mail': 'demo@example.com', 'Zip code': '114 55', Password: newPassword.Password });
  await expect(page.getByText('Passwords must match.')).toBeVisible();
  expect(await sandbox.requests('register')).toEqual([]);

  await fill(page, newPassword);
  await press(page, 'Sign Up');
  await app.answerAlert('E-mail is already registered');
  await fill(page, { 'E-mail': 'tove@example.com' });
  await press(page, 'Sign Up');
  await expectHeading(page, 'Welcome!');
  // The last request counts, since the first one carried the address that was already taken.
  const sent = (await sandbox.requests('register')).at(-1);
  expect(sent?.query).toMatchObject({ association_id: '200', country: 'SE', postal_number: '114 55' });

  await app.open('marvo-signup-digital');
  await press(page, 'Log In');
  await expectHeading(page, 'Log In');
  // Signs in with the password chosen at the sign-up, which shows that its special characters
  // arrived the same both times.
  await fill(page, { 'E-mail': 'tove@example.com', Password: newPassword.Password });
  await press(page, 'Log In');
  await expectTabs(page);
});

test('Brekko ID: a failure is shown, an old account signs in and a new one is onboarded', async ({ app, page }) => {
  await app.start('brekko');
  await press(page, 'Log In / Sign Up');
  await sendBrekkoForm(page, 'demo@example.com', 'wrong', 'Log in');
  await expect(page.getByText('Wrong password')).toBeVisible();
  await press(page, 'Ok');
  // Holds the token request so that the progress bar stays long enough to be seen.
  const accept = await holdBack(page, /oauth\/token/);
  await sendBrekkoForm(page, 'demo@example.com', demo.Password, 'Log in');
  await expect(page.getByRole('progressbar', { name: 'Logging in' })).toBeVisible();
  accept();
  await expectTabs(page);

  await app.open('login-brekko');
  const frame = page.frameLocator('iframe');
  await press(frame, 'Create a Brekko ID');
  // Only the names are filled in here; the address and the password are the fields that the forms
  // share, so the helper adds them.
  await fill(frame, { 'First name': 'Tove', 'Last name': 'Lind' });
  await sendBrekkoForm(page, 'tove@example.com', 'secret', 'Create a Brekko ID');
  await expectHeading(page, 'Welcome!');
});

test('Brekko ID: linking can be tried again after a failure, and the prompt then stays away', async ({ app, page }) => {
  await app.open('brekko-id-prompt');
  await press(page, 'Connect');
  await sendBrekkoForm(page, 'maja@example.com', 'wrong', 'Connect the accounts');
  await expect(page.getByText('Wrong password')).toBeVisible();
  // The prompt has to be usable again after the refusal, without the page being opened anew.
  await press(page, 'Ok', 'Connect');
  await sendBrekkoForm(page, 'maja@example.com', demo.Password, 'Connect the accounts');
  await expectHeading(page, 'All done!');
  await press(page, 'OK');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('Brekko ID: a link counts only when the service tells of it', async ({ app, page, sandbox }) => {
  await app.open('brekko-id-prompt');
  await press(page, 'Connect');
  // Set after the prompt is open, so it hits the question about the member that follows the
  // linking. The form has succeeded, yet "All done!" may come only once Retry has brought that
  // answer.
  await sandbox.rule({ path: 'user/me$', status: 500 });
  await sendBrekkoForm(page, 'maja@example.com', demo.Password, 'Connect the accounts');
  await press(page, 'Retry');
  await expectHeading(page, 'All done!');
});

test("Brekko ID: the prompt's other way out signs out, also on the chain's pages", async ({ app, page }) => {
  await app.open('brekko-id-prompt');
  await press(page, 'Log out');
  // The message stands in the frame, so the sign-out has reached the identity pages as well as the
  // app.
  await expect(page.frameLocator('iframe').getByText('You have been logged out.')).toBeVisible();
});

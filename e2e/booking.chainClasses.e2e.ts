/*
 * Books classes from the list of the day after today, and checks the screens against the requests
 * that reached the sandbox. The first test loses an answer and then the connection around a
 * booking, and follows the class through the other tabs. The second does the same job in another
 * edition, with a filter set first and the class unreadable afterwards. Both wait for an idle Book
 * button before they break anything further, so that the failure hits the step it is meant for.
 */
import { expect, type Page } from '@playwright/test';
import { button, idleButton, press, pressTwice, tab } from './support/controls';
import { test } from './support/fixtures';

/** From today, a Wednesday, to the next day. */
const leafToTomorrow = (page: Page) =>
  page.getByRole('tab', { name: /may/i, selected: true }).last().press('ArrowRight');

test('a class is not booked without a connection, and the second try shows wherever the member looks', async ({
  app,
  page,
  context,
  sandbox,
}) => {
  await app.open('chain-classes');
  await leafToTomorrow(page);
  const row = button(page, /, 06:15, .*vacancies$/);
  // The name is read now because `row` asks for vacancies, and stops matching once the class is
  // booked. It is the label up to its first comma, and finds the class again on the other screens.
  const name = (await row.getAttribute('aria-label'))?.split(',')[0] ?? '';
  await sandbox.rule({ operation: 'ClassesQuery', drop: true });
  await row.click();
  await expect(idleButton(page, 'Book')).toBeEnabled();
  await context.setOffline(true);
  await press(page, 'Book');
  await app.answerAlert('Could not connect');
  await expect(button(page, 'Book')).toBeVisible();
  await context.setOffline(false);
  // The page looks again at the class that it could not load, and takes no press meanwhile.
  const looks = async () => (await sandbox.requests('graphql')).filter(({ body }) => body.includes('ClassesQuery'));
  await expect.poll(async () => (await looks()).at(-1)?.status).toBe(200);
  await expect(idleButton(page, 'Book')).toBeEnabled();
  await pressTwice(page, 'Book');
  await expect(button(page, 'Cancel')).toBeVisible();
  const sent = await sandbox.requests('graphql');
  // Two things would make this more than one: a press without a connection that is sent later, and
  // a double press that counts twice.
  expect(sent.filter(({ body }) => body.includes('mutation BookClass'))).toHaveLength(1);

  await press(page, 'Back');
  await expect(button(page, /, 06:15, .*Booked$/)).toBeVisible();
  await tab(page, 'My reservations').click();
  const reservation = button(page, new RegExp(`^${name}, Tomorrow, 06:15, .*Booked$`));
  await expect(reservation).toBeVisible();
  await tab(page, 'Home').click();
  await expect(reservation).toBeVisible();
  await tab(page, 'My training').click();
  await tab(page, 'Calendar').click();
  await tab(page, 'Thursday 21 May').click();
  await expect(button(page, new RegExp(`^${name}, .*Group training`))).toBeVisible();
});

test('Kelstad books too: the filter picks the gym, and is kept by the chain', async ({ app, page, sandbox }) => {
  await app.open('chain-classes', { edition: 'kelstad' });
  await leafToTomorrow(page);
  await press(page, 'Filter', /^Gym/);
  await page.getByRole('checkbox', { name: 'Harbour' }).click();
  await page.getByRole('checkbox', { name: 'Old Town' }).click();
  await press(page, 'Back', /^Instructors/);
  await page.getByRole('checkbox', { name: 'Clara Winter' }).click();
  await press(page, 'Back', 'Done');

  const rows = button(page, /\| Clara Winter, Old Town/);
  await expect(rows.first()).toBeVisible();
  // The rows of Old Town are in sight first, so this does not pass on a list that is still empty.
  await expect(button(page, /Harbour/)).toHaveCount(0);
  const [kept] = await sandbox.requests('POST .*user/attribute');
  // The filter travels as JSON in the query. Had nothing been sent, the text would be "undefined",
  // which does not parse, and the test would fail here.
  expect(JSON.parse(`${kept?.query.value}`)).toMatchObject({ gym: ['101'], instructor: [{ name: 'Clara Winter' }] });

  await rows.filter({ hasText: 'vacancies' }).first().click();
  // The class must have been read by now, since the rule below lets no further reading of it
  // succeed.
  await expect(idleButton(page, 'Book')).toBeEnabled();
  // The class can't be read again, but the member's own bookings can.
  await sandbox.rule({ operation: 'ClassesQuery', status: 500, times: 9 });
  await press(page, 'Book');
  // With the class itself unreadable, this state can only come from the member's own bookings.
  await expect(page.getByText('Booked', { exact: true }).last()).toBeVisible();
  await press(page, 'Cancel');
  await app.answerAlert('cancel this workout', 'Yes');
  await expect(button(page, 'Book')).toBeVisible();
});

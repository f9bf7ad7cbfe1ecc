import { expect, type Page } from '@playwright/test';
import type { EditionId } from '@/config/editions';
import { button, field, fill, press, tab } from './controls';
import type { App, Phone } from './fixtures';

export async function approveTerms(page: Page): Promise<void> {
  await page.getByRole('checkbox', { name: /^I approve/ }).press('Space');
}

export const expectHeading = (page: Page, name: string) => expect(page.getByRole('heading', { name })).toBeVisible();

export const expectTabs = (page: Page) => expect(page.getByRole('tab').last()).toBeVisible();

/** Signs out from a tab, and in again as someone else. */
export async function switchTo(app: App, page: Page, email: string) {
  await press(page, 'My profile', 'Log out');
  await app.answerAlert('log out', 'Yes');
  await fill(page, { 'E-mail': email, Password: 'demo-password' });
  await approveTerms(page);
  await press(page, 'Log In');
}

/** Signs a member in on a phone that knows nobody. */
export async function signIn({ app, page }: Phone, edition: EditionId, name: string) {
  await app.start(edition);
  // Most editions have a start screen before the form.
  await expect(button(page, 'Log In')).toBeVisible();
  if (!(await field(page, 'E-mail').isVisible())) await press(page, 'Log In');
  await fill(page, { 'E-mail': `${name}@example.com`, Password: 'demo-password' });
  await approveTerms(page);
  await press(page, 'Log In');
  await expectTabs(page);
}

/** The guide covers the tab at the first visit. */
export async function openSocial(page: Page): Promise<void> {
  await tab(page, 'Social').click();
  await press(page, 'OK');
}

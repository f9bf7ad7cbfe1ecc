import { expect, type Page } from '@playwright/test';
import { fill, press } from './controls';
import type { App } from './fixtures';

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

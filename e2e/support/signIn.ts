import { expect, type Page } from '@playwright/test';

export async function approveTerms(page: Page): Promise<void> {
  await page.getByRole('checkbox', { name: /^I approve/ }).press('Space');
}

export const expectHeading = (page: Page, name: string) => expect(page.getByRole('heading', { name })).toBeVisible();

export const expectTabs = (page: Page) => expect(page.getByRole('tab').last()).toBeVisible();

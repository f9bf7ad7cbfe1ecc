import { expect, type Page } from '@playwright/test';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export async function fill(page: Page, values: Record<string, string>): Promise<void> {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
}

/** Presses the buttons one after the other. */
export async function press(page: Page, ...names: string[]): Promise<void> {
  for (const name of names) await button(page, name).click();
}

/** Two presses before the screen has had a chance to draw again. */
export const pressTwice = (page: Page, name: string) =>
  button(page, name).evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

export async function approveTerms(page: Page): Promise<void> {
  await page.getByRole('checkbox', { name: /^I approve/ }).press('Space');
}

export const expectHeading = (page: Page, name: string) => expect(page.getByRole('heading', { name })).toBeVisible();

export const expectTabs = (page: Page) => expect(page.getByRole('tab').last()).toBeVisible();

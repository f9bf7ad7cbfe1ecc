import { expect, type FrameLocator, type Locator, type Page } from '@playwright/test';

type Within = Page | Locator | FrameLocator;
type Name = string | RegExp;

export const button = (within: Within, name: Name) => within.getByRole('button', { name, exact: true });

/** The same once it takes a press: while a button works it stays enabled, and ignores them. */
export const idleButton = (within: Within, name: Name) =>
  button(within, name).and(within.locator(':not([aria-busy="true"])'));

export const field = (within: Within, name: Name) => within.getByRole('textbox', { name, exact: true });

/** A tab's name may go on with its state, as in "Tuesday 19 May, training done". */
export const tab = (within: Within, name: string) => within.getByRole('tab', { name: new RegExp(`^${name}`) });

export async function fill(within: Within, values: Record<string, string>): Promise<void> {
  for (const [name, value] of Object.entries(values)) await field(within, name).fill(value);
}

/** Presses the buttons one after the other. Of several with the same name, the last lies on top. */
export async function press(within: Within, ...names: Name[]): Promise<void> {
  for (const name of names) await idleButton(within, name).last().click();
}

/** Two presses before the screen has had a chance to draw again. */
export const pressTwice = (within: Within, name: Name) =>
  button(within, name).evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

/** Holds a row of a `SortableList`, and drops it where another stands. */
export async function dragOnto(page: Page, row: Locator, target: Locator) {
  const [from, to] = [await row.boundingBox(), await target.boundingBox()];
  if (!from || !to) throw new Error('Nothing to drag');
  await row.hover();
  await page.mouse.down();
  // A long press picks the row up, which makes it grow.
  await expect.poll(async () => (await row.boundingBox())?.width).toBeGreaterThan(from.width + 1);
  await page.mouse.move(from.x + from.width / 2, to.y + to.height / 2, { steps: 20 });
  await page.mouse.up();
}

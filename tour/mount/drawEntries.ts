import { mountApp } from '@test/app';
import { phone } from '@test/device';
import { shareOf } from '@test/share';
import { tour } from '../entries';

// An edition's modules are kept for as long as its entries follow one another.
const byEdition = tour.toSorted((a, b) => a.edition.localeCompare(b.edition));

/** What the keychain keeps, and the saved store or anything beside it holds too. */
const secretsInTheOpen = () =>
  [...phone.keychain].flatMap(([secret, value]) =>
    [...phone.storage]
      .filter(([, text]) => secret !== 'TOKEN_EXPIRE_TIME_KEY' && text.includes(value))
      .map(([place]) => `${secret} in ${place}`),
  );

/** A browser forgives what a phone crashes on, such as a bare text, so every entry is drawn on both phones too. */
export function drawEntries(share: number, shares: number): void {
  const errors = jest.spyOn(console, 'error');

  test.each(shareOf(byEdition, share, shares))('$name draws', async ({ name, edition, shows, byLabel }) => {
    errors.mockClear();
    const { screen } = await mountApp(edition, { entry: name });
    const find = byLabel ? screen.findAllByLabelText : screen.findAllByText;
    await find(shows, { exact: false, includeHiddenElements: true }, { timeout: 60_000 });
    expect(errors).not.toHaveBeenCalled();

    await (await import('@/store/persistence')).storeIsSaved();
    expect(secretsInTheOpen()).toEqual([]);
  });
}

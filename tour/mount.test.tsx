import { mountApp } from '@test/app';
import { tour } from './entries';

// A browser forgives what a phone crashes on, such as a bare text, so every entry is drawn on both phones too.

const byEdition = tour.toSorted((a, b) => a.edition.localeCompare(b.edition));

const errors = jest.spyOn(console, 'error');

test.each(byEdition)('$name draws', async ({ name, edition, shows, byLabel }) => {
  errors.mockClear();
  const { screen } = await mountApp(edition, { entry: name });
  const find = byLabel ? screen.findAllByLabelText : screen.findAllByText;
  await find(shows, { exact: false, includeHiddenElements: true }, { timeout: 60_000 });
  expect(errors).not.toHaveBeenCalled();
});

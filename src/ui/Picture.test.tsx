/*
 * Checks how `Picture` is announced, that an edition can replace an image, and that the vector
 * drawings are well formed. The first two tests render the component; the last calls the drawing
 * functions directly.
 */
import { render, screen } from '@testing-library/react-native';
import { editions } from '@/config/editions';
import { looks } from '@/config/looks';
import { brand } from '@/config/style';
import { artistOf } from '@/resources/__base/art/artists';
import { brand as brandArt } from '@/resources/__base/art/brand';
import { illustrationNames } from '@/resources/__base/illustrations';
import { baseLook, createStyle } from '@/resources/__base/style';
import { Picture } from './Picture';

// Puts back `brand.imageOf`, which one test replaces on an object shared by the whole module.
afterEach(() => jest.restoreAllMocks());

test('only a labelled picture is announced', async () => {
  await render(
    <>
      <Picture name="bell" />
      <Picture name="mood_10" label="Great" />
    </>,
  );
  expect(screen.getByRole('img')).toHaveAccessibleName('Great');
});

test("an edition's own file takes the place of the built-in picture", async () => {
  const { imageOf } = createStyle({ ...baseLook, images: { logotype: { uri: 'own-logo.png' } } });
  jest.spyOn(brand, 'imageOf').mockImplementation(imageOf);
  await render(<Picture name="logotype" />);
  expect(JSON.stringify(screen.toJSON())).toContain('own-logo.png');
});

// A browser skips a broken path in silence; a phone crashes on it.
test.each(editions)('every drawing of $name has sound paths', ({ id }) => {
  const { colors, motif } = createStyle(looks[id]());
  const { brand: _, ...others } = illustrationNames;
  const artists = [...Object.values(brandArt), ...Object.values(others).flat().map(artistOf)];
  // A path must start with a move and then hold only command letters, digits, spaces, dots and
  // minus signs. So `M0 NaN` is caught, and so is `--5`.
  const broken = artists
    .flatMap((draw) => draw({ colors, motif, edition: id }).shapes)
    .filter(({ d }) => !/^m[mlhvcsqtaze\d\s.-]+$/i.test(d) || /--/.test(d));
  expect(broken).toEqual([]);
});

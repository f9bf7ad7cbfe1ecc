/*
 * Checks which part of a picture is kept and how large it is saved.
 */
import { photoFit } from './photoFit';

const picture = { width: 4000, height: 3000 };

test('a crop keeps the middle and comes out at the wanted size', () => {
  expect(photoFit(picture, { crop: true, width: 400, height: 400 })).toEqual({
    area: { originX: 500, originY: 0, width: 3000, height: 3000 },
    size: { width: 400, height: 400 },
  });
});

test('without a crop a picture keeps its shape, and only a large one shrinks', () => {
  // The wanted 400 is ignored without `crop`; 2048 / 4000 = 0.512, and 3000 × 0.512 = 1536.
  expect(photoFit(picture, { width: 400, height: 400 }).size).toEqual({ width: 2048, height: 1536 });
  expect(photoFit({ width: 64, height: 48 }, { crop: true }).size).toEqual({ width: 64, height: 48 });
});

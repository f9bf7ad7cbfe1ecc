import type { LifoScores } from '@/api/surveys/lifo';

/** The scores of the four styles, as the chart takes them. */
export type LifoValues = Record<Lowercase<keyof LifoScores>, number>;

export const valuesOf = ({ SG: sg, CT: ct, CH: ch, AD: ad }: LifoScores): LifoValues => ({ sg, ct, ch, ad });

/** Each style has a corner. Its score is written in `ink`, which can be read on the disc and beside it. */
export const quadrants = [
  { code: 'ad', vertical: 'top', horizontal: 'right', color: '#f8e3adcc', ink: '#7a5a0c' },
  { code: 'ch', vertical: 'bottom', horizontal: 'left', color: '#c7ddc8cc', ink: '#33633a' },
  { code: 'sg', vertical: 'top', horizontal: 'left', color: '#74bbe0cc', ink: '#14475f' },
  { code: 'ct', vertical: 'bottom', horizontal: 'right', color: '#d78792cc', ink: '#7a2230' },
] as const;

/** The length of one point of a score in a drawing of this size, whose edge stands for the highest, 36. */
export const pointLength = (size: number): number => size / 72;

/**
 * Where a profile stands in the drawing: its upper styles pull it up, those on the right to the right. A strong liking
 * for two neighbours puts it outside.
 */
export function profilePosition({ sg, ad, ch, ct }: LifoValues, size: number) {
  const point = pointLength(size);
  return { x: size / 2 + point * (ad + ct - sg - ch), y: size / 2 - point * (sg + ad - ch - ct) };
}

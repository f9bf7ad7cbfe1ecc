/** Of a letter, for a size of 1, in the widest typefaces. */
const LETTER_WIDTH = 0.61;

const longestWord = (text: string) => Math.max(...text.split(/[\s-]+/).map(({ length }) => length));

/** How wide the longest word is, which would break on less room. */
export const wordWidth = (text: string, size: number): number => longestWord(text) * size * LETTER_WIDTH;

/** How far a larger text may enlarge this one before its longest word breaks: a `maxFontSizeMultiplier`. */
export const largestGrowth = (text: string, size: number, room: number): number =>
  Math.max(1, room / wordWidth(text, size));

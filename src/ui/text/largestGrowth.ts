/** Of a letter, for a size of 1, in the widest typefaces. */
const LETTER_WIDTH = 0.61;
const CAPITAL_WIDTH = 0.78;

const widthOf = (word: string) => word.length * (/\p{Ll}/u.test(word) ? LETTER_WIDTH : CAPITAL_WIDTH);

/** How wide the widest word is, which would break on less room. */
export const wordWidth = (text: string, size: number): number => size * Math.max(...text.split(/[\s-]+/).map(widthOf));

/** How far a larger text may enlarge this one before its widest word breaks: a `maxFontSizeMultiplier`. */
export const largestGrowth = (text: string, size: number, room: number): number =>
  Math.max(1, room / wordWidth(text, size));

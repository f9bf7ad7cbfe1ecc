const STUB = 3;

/** The height of a bar among bars whose tallest stands for `most`. Even a value of 0 shows a stub. */
export const barHeight = (value: number, most: number, fullHeight: number): number =>
  Math.max(STUB, (fullHeight * value) / Math.max(most, 1));

const DOUBLE_TAP_MS = 300;

let last = Number.NEGATIVE_INFINITY;

/** For a button that turns a page: the second tap of a double tap does nothing. It would press a button of the next. */
export const singleTap = (onPress: () => unknown) => () => {
  const now = performance.now();
  const isSecond = now - last < DOUBLE_TAP_MS;
  last = now;
  if (!isSecond) onPress();
};

/** The browser counts the clicks in one place. */
export const singleTap = (onPress: () => unknown) => () => {
  const isSecond = window.event instanceof MouseEvent && window.event.detail > 1;
  if (!isSecond) onPress();
};

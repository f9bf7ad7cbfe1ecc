import { Dimensions } from 'react-native';
import type * as Phone from './frame';
import { enlargeTexts, textScale } from './playedText.web';

/** On a wide window the page's body is a phone-sized frame. This makes it the "window" for all layout code. */
export const fitWindowToFrame: typeof Phone.fitWindowToFrame = () => {
  if (textScale !== 1) enlargeTexts();
  const { get, addEventListener } = Dimensions;
  // Measuring lays the page out, so it is done once for each size and not for each caller.
  const measure = () => ({
    ...get('window'),
    fontScale: textScale,
    width: document.body.clientWidth,
    height: document.body.clientHeight,
  });
  let frame = measure();
  addEventListener('change', () => {
    frame = measure();
  });
  Dimensions.get = () => frame;
  Dimensions.addEventListener = (type, listener) =>
    addEventListener(type, () => listener({ window: frame, screen: frame }));
};

export const firstMetrics: typeof Phone.firstMetrics = () => {
  const { width, height } = Dimensions.get('window');
  return { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
};

import { Dimensions } from 'react-native';
import type * as Phone from './frame';

/** On a wide window the page's body is a phone-sized frame. This makes it the "window" for all layout code. */
export const fitWindowToFrame: typeof Phone.fitWindowToFrame = () => {
  const { get, addEventListener } = Dimensions;
  const frame = () => ({ ...get('window'), width: document.body.clientWidth, height: document.body.clientHeight });
  Dimensions.get = frame;
  Dimensions.addEventListener = (type, listener) =>
    addEventListener(type, () => listener({ window: frame(), screen: frame() }));
};

import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** What a view shows, as the data address of a PNG. In a browser only its pictures are taken. */
export const captureView = (view: RefObject<View | null>): Promise<string> =>
  captureRef(view, { format: 'png', result: 'data-uri' });

import type { ScrollView } from 'react-native';

/** Only a browser moves a page by itself. */
export const tellScroll = (_view: ScrollView | null): void => {};

import { Platform } from 'react-native';

/**
 * The `tabIndex` of a day. For a browser's Tab key, all days are one stop, and the arrow keys move between them. Android
 * would take the press away from a day that is none.
 */
export const dayStop = (isChosen: boolean) => (isChosen || Platform.OS !== 'web' ? 0 : -1);

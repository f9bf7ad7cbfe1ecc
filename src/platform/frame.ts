import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';

/** On a phone the window is the screen, and there is nothing to fit. */
export function fitWindowToFrame(): void {}

/** The window's size and insets at start. Without them nothing is drawn until they have been measured. */
export const firstMetrics = (): Metrics | null => initialWindowMetrics;

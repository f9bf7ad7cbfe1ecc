import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

// The real platform, not the played one: a browser has no notch.
const usual = Platform.OS === 'ios' ? { top: 47, bottom: 34 } : { top: 0, bottom: 0 };

/** The window's, at start. A page takes `useSafeAreaInsets`: a sheet, and a page above the tab bar, have their own. */
export const SafeAreaInsets = {
  insetsTop: initialWindowMetrics?.insets.top || usual.top,
  insetsBottom: initialWindowMetrics?.insets.bottom || usual.bottom,
} as const;

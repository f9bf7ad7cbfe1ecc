/*
 * Gives brekko its palette, Poppins faces and shapes, which `createStyle` completes with defaults.
 */
import regular from '@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf';
import italic from '@expo-google-fonts/poppins/400Regular_Italic/Poppins_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf';
import bold from '@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf';
import type { Look } from '../__base/style';

/**
 * No `controlRadius` is set, so buttons get 8, chips 16 and sign-in fields 25. `listHeight`
 * replaces 230, while shelves keep 210.
 */
export const brekko: Look = {
  palette: {
    primary: '#6D28D9',
    highlight: '#A3167F',
    deep: '#1E0B45',
    accent: '#C8F751',
    onboarding: { start: '#C21C9A', end: '#6D28D9' },
  },
  typeface: { regular, medium, bold, italic },
  radius: 18,
  signIn: { logotype: { onTop: true } },
  productCards: { listHeight: 250 },
  motif: 'discs',
};

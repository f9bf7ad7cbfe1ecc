import regular from '@expo-google-fonts/mulish/400Regular/Mulish_400Regular.ttf';
import italic from '@expo-google-fonts/mulish/400Regular_Italic/Mulish_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/mulish/700Bold/Mulish_700Bold.ttf';
import bold from '@expo-google-fonts/mulish/800ExtraBold/Mulish_800ExtraBold.ttf';
import type { Look } from '../__base/style';

export const morvanta: Look = {
  // Buttons without a colour preset have a black title in this edition, so the face has to be light.
  palette: {
    primary: '#7A5A17',
    highlight: '#7C4A5E',
    deep: '#1F1B16',
    accent: '#E6C47A',
    page: '#FAF7F1',
    menu: '#1F1B16',
    button: { start: '#EDD08E', end: '#E0BA68', title: '#000000' },
  },
  typeface: { regular, medium, bold, italic },
  radius: 12,
  brightGroupBanner: true,
  motif: 'diamonds',
};

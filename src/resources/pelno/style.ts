import regular from '@expo-google-fonts/plus-jakarta-sans/400Regular/PlusJakartaSans_400Regular.ttf';
import italic from '@expo-google-fonts/plus-jakarta-sans/400Regular_Italic/PlusJakartaSans_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/plus-jakarta-sans/600SemiBold/PlusJakartaSans_600SemiBold.ttf';
import bold from '@expo-google-fonts/plus-jakarta-sans/700Bold/PlusJakartaSans_700Bold.ttf';
import type { Look } from '../__base/style';

export const pelno: Look = {
  palette: { primary: '#2F3FE0', highlight: '#9A2A9A', deep: '#10174E', accent: '#FF8A6B' },
  typeface: { regular, medium, bold, italic },
  radius: 16,
  motif: 'rings',
};

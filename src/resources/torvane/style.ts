/*
 * Colours, Cabin faces and shape of the torvane edition. The 600 weight fills the medium slot and
 * 700 the bold one, with a true italic only for regular.
 */
import regular from '@expo-google-fonts/cabin/400Regular/Cabin_400Regular.ttf';
import italic from '@expo-google-fonts/cabin/400Regular_Italic/Cabin_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/cabin/600SemiBold/Cabin_600SemiBold.ttf';
import bold from '@expo-google-fonts/cabin/700Bold/Cabin_700Bold.ttf';
import type { Look } from '../__base/style';

export const torvane: Look = {
  palette: { primary: '#2B6A3F', highlight: '#A24E12', deep: '#12301F', accent: '#F2B84B', page: '#F6F7F1' },
  typeface: { regular, medium, bold, italic },
  radius: 10,
  motif: 'peaks',
};

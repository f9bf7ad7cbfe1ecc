/*
 * Colours, Karla faces and shape of the olvika edition. The names under `typeface` are those of
 * the imports, so another weight needs only another import path.
 */
import regular from '@expo-google-fonts/karla/400Regular/Karla_400Regular.ttf';
import italic from '@expo-google-fonts/karla/400Regular_Italic/Karla_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/karla/600SemiBold/Karla_600SemiBold.ttf';
import bold from '@expo-google-fonts/karla/700Bold/Karla_700Bold.ttf';
import type { Look } from '../__base/style';

export const olvika: Look = {
  palette: { primary: '#566B12', highlight: '#21677A', deep: '#222B10', accent: '#CBE06B', page: '#F8F8F0' },
  typeface: { regular, medium, bold, italic },
  radius: 12,
  motif: 'leaves',
};

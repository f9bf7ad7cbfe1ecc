/*
 * Colours, Outfit faces and shape of the vollaro edition. `typeface` has three entries, without an
 * italic, and the palette names no `page` colour.
 */
import regular from '@expo-google-fonts/outfit/400Regular/Outfit_400Regular.ttf';
import medium from '@expo-google-fonts/outfit/500Medium/Outfit_500Medium.ttf';
import bold from '@expo-google-fonts/outfit/600SemiBold/Outfit_600SemiBold.ttf';
import type { Look } from '../__base/style';

export const vollaro: Look = {
  palette: { primary: '#0A62C2', highlight: '#0B7568', deep: '#062A55', accent: '#DDF53D' },
  typeface: { regular, medium, bold },
  radius: 14,
  motif: 'court',
};

/*
 * Colours, Sora faces and shape of the ostavo edition. There is no italic, and the 600 weight
 * stands as bold.
 */
import regular from '@expo-google-fonts/sora/400Regular/Sora_400Regular.ttf';
import medium from '@expo-google-fonts/sora/500Medium/Sora_500Medium.ttf';
import bold from '@expo-google-fonts/sora/600SemiBold/Sora_600SemiBold.ttf';
import type { Look } from '../__base/style';

export const ostavo: Look = {
  palette: { primary: '#0B6A8F', highlight: '#7047B5', deep: '#04283A', accent: '#4FE3C8' },
  typeface: { regular, medium, bold },
  radius: 14,
  motif: 'waves',
};

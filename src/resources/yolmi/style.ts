/*
 * Colours, Lexend faces and shape of the yolmi edition. The 600 weight fills the bold slot, and
 * the `italic` key is left out.
 */
import regular from '@expo-google-fonts/lexend/400Regular/Lexend_400Regular.ttf';
import medium from '@expo-google-fonts/lexend/500Medium/Lexend_500Medium.ttf';
import bold from '@expo-google-fonts/lexend/600SemiBold/Lexend_600SemiBold.ttf';
import type { Look } from '../__base/style';

export const yolmi: Look = {
  palette: { primary: '#C4157A', highlight: '#5B3BD6', deep: '#35093F', accent: '#FFD93B' },
  typeface: { regular, medium, bold },
  radius: 22,
  motif: 'confetti',
};

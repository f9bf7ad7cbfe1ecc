/*
 * Colours, Nunito faces and shape of the marvo edition. The medium slot takes the 700 weight and
 * the bold slot the 800, so the face called medium is already a bold one.
 */
import regular from '@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf';
import italic from '@expo-google-fonts/nunito/400Regular_Italic/Nunito_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf';
import bold from '@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf';
import type { Look } from '../__base/style';

export const marvo: Look = {
  palette: { primary: '#0F766E', highlight: '#7C3F80', deep: '#0B3B3A', accent: '#FFB59A', page: '#FBF8F4' },
  typeface: { regular, medium, bold, italic },
  radius: 20,
  dayStrip: { todayCase: 'uppercase' },
  durationCapsule: true,
  productPage: { pitch: 'primary' },
  motif: 'arches',
};

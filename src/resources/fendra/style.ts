import regular from '@expo-google-fonts/barlow/400Regular/Barlow_400Regular.ttf';
import italic from '@expo-google-fonts/barlow/400Regular_Italic/Barlow_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/barlow/600SemiBold/Barlow_600SemiBold.ttf';
import bold from '@expo-google-fonts/barlow/700Bold/Barlow_700Bold.ttf';
import type { Look } from '../__base/style';

export const fendra: Look = {
  palette: {
    primary: '#C4360F',
    highlight: '#1F4E8C',
    deep: '#0D1B2E',
    accent: '#FF7A4D',
    page: '#F5F6F8',
    lightOnboarding: true,
  },
  typeface: { regular, medium, bold, italic },
  radius: 6,
  controlRadius: 6,
  outlinedFields: true,
  buttonCase: 'uppercase',
  signIn: 'atFoot',
  motif: 'slashes',
};

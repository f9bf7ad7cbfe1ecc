/*
 * Colours, Montserrat faces and shape of the telmark edition. Onboarding and buttons start at the
 * same orange, and onboarding ends at `highlight` while buttons end darker, so a new orange
 * touches several entries. `telmarkGlobal` shares the config but not this look.
 */
import regular from '@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf';
import italic from '@expo-google-fonts/montserrat/400Regular_Italic/Montserrat_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf';
import bold from '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf';
import type { Look } from '../__base/style';

export const telmark: Look = {
  palette: {
    primary: '#2E333D',
    highlight: '#B8430A',
    deep: '#0B0D11',
    accent: '#FF8A2B',
    page: '#F5F5F4',
    onboarding: { start: '#C94A0B', end: '#B8430A' },
    button: { start: '#C94A0B', end: '#AD3D06', title: '#FFFFFF' },
  },
  typeface: { regular, medium, bold, italic },
  radius: 2,
  signIn: { solidFields: true },
  motif: 'chevrons',
};

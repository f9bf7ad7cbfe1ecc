/*
 * Gives kelstad a look of its own; unlike its config, it takes nothing from fendra.
 */
import regular from '@expo-google-fonts/archivo/400Regular/Archivo_400Regular.ttf';
import italic from '@expo-google-fonts/archivo/400Regular_Italic/Archivo_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/archivo/600SemiBold/Archivo_600SemiBold.ttf';
import bold from '@expo-google-fonts/archivo/700Bold/Archivo_700Bold.ttf';
import type { Look } from '../__base/style';

/**
 * Only cards get 4: without `controlRadius`, buttons have 8, chips 16 and sign-in fields 25.
 */
export const kelstad: Look = {
  palette: {
    primary: '#38607F',
    highlight: '#8F5A00',
    deep: '#0E1822',
    accent: '#FFC72C',
    page: '#F4F5F6',
    chart: '#38607F',
  },
  typeface: { regular, medium, bold, italic },
  radius: 4,
  motif: 'blocks',
  highFives: true,
};

import regular from '@expo-google-fonts/work-sans/400Regular/WorkSans_400Regular.ttf';
import italic from '@expo-google-fonts/work-sans/400Regular_Italic/WorkSans_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/work-sans/500Medium/WorkSans_500Medium.ttf';
import bold from '@expo-google-fonts/work-sans/600SemiBold/WorkSans_600SemiBold.ttf';
import type { Look } from '../__base/style';

export const kovanta: Look = {
  palette: {
    primary: '#8E2247',
    highlight: '#1F6B63',
    deep: '#2B0B1B',
    accent: '#F4A9A0',
    page: '#F9F6F6',
    title: '#8E2247',
  },
  typeface: { regular, medium, bold, italic },
  radius: 8,
  signIn: { solidFields: true },
  productPage: { headings: 'primary' },
  motif: 'lanes',
};

import regular from '@expo-google-fonts/raleway/500Medium/Raleway_500Medium.ttf';
import italic from '@expo-google-fonts/raleway/500Medium_Italic/Raleway_500Medium_Italic.ttf';
import medium from '@expo-google-fonts/raleway/600SemiBold/Raleway_600SemiBold.ttf';
import bold from '@expo-google-fonts/raleway/700Bold/Raleway_700Bold.ttf';
import type { Look } from '../__base/style';

export const telmarkGlobal: Look = {
  palette: {
    primary: '#44546E',
    highlight: '#0A6AA1',
    deep: '#0A1830',
    accent: '#7CD4FF',
    onboarding: { start: '#0C7CBB', end: '#0A6AA1' },
    button: { start: '#0B74B0', end: '#095F91', title: '#FFFFFF' },
  },
  typeface: { regular, medium, bold, italic },
  radius: 6,
  signIn: { solidFields: true },
  motif: 'meridians',
};

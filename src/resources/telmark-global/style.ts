/*
 * Colours, faces and shape of the telmark-global edition. The upright faces are local files, while
 * the italic comes from Raleway at 500. Onboarding ends at the `highlight` colour, which is
 * written out in both places.
 */
import italic from '@expo-google-fonts/raleway/500Medium_Italic/Raleway_500Medium_Italic.ttf';
import type { Look } from '../__base/style';
import regular from './fonts/Globe_500Medium.ttf';
import medium from './fonts/Globe_600SemiBold.ttf';
import bold from './fonts/Globe_700Bold.ttf';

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

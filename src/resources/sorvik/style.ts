/*
 * Colours, Rubik faces and shape of the sorvik edition. Onboarding starts at the same red as
 * `primary`, written out twice, so a new red has to be entered in both places to match.
 */
import regular from '@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf';
import italic from '@expo-google-fonts/rubik/400Regular_Italic/Rubik_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/rubik/500Medium/Rubik_500Medium.ttf';
import bold from '@expo-google-fonts/rubik/600SemiBold/Rubik_600SemiBold.ttf';
import type { Look } from '../__base/style';

export const sorvik: Look = {
  palette: {
    primary: '#C8102E',
    highlight: '#3D4451',
    deep: '#17171B',
    accent: '#FF5A5F',
    page: '#F6F6F6',
    onboarding: { start: '#C8102E', end: '#7F0E22' },
  },
  typeface: { regular, medium, bold, italic },
  radius: 8,
  motif: 'honeycomb',
};

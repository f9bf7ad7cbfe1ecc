/*
 * Colours, Quicksand faces and shape of the zenvik edition. The regular slot already takes the 500
 * weight, followed by 600 and 700, and sign-in names a logotype picture.
 */
import regular from '@expo-google-fonts/quicksand/500Medium/Quicksand_500Medium.ttf';
import medium from '@expo-google-fonts/quicksand/600SemiBold/Quicksand_600SemiBold.ttf';
import bold from '@expo-google-fonts/quicksand/700Bold/Quicksand_700Bold.ttf';
import type { Look } from '../__base/style';

export const zenvik: Look = {
  palette: { primary: '#A5482A', highlight: '#4F6E52', deep: '#3A2019', accent: '#F6B17A', page: '#FBF6F0' },
  typeface: { regular, medium, bold },
  radius: 24,
  signIn: { logotype: { picture: 'logotype_orange' } },
  motif: 'dunes',
};

import regular from '@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf';
import italic from '@expo-google-fonts/nunito/400Regular_Italic/Nunito_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf';
import bold from '@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf';
import type { Look } from '../__base/style';

export const marvo: Look = {
  palette: { primary: '#B8336A', highlight: '#0F7480', deep: '#43122F', accent: '#FFC15E', page: '#FDF6F5' },
  typeface: { regular, medium, bold, italic },
  radius: 20,
};

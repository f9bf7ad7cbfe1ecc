/*
 * Colours, Lora faces and shape of the quillon edition. Onboarding has a pair of colours of its
 * own, from a lighter violet to a darker one, neither of them equal to `primary`.
 */
import regular from '@expo-google-fonts/lora/400Regular/Lora_400Regular.ttf';
import italic from '@expo-google-fonts/lora/400Regular_Italic/Lora_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/lora/600SemiBold/Lora_600SemiBold.ttf';
import bold from '@expo-google-fonts/lora/700Bold/Lora_700Bold.ttf';
import type { Look } from '../__base/style';

export const quillon: Look = {
  palette: {
    primary: '#474A9C',
    highlight: '#9A4634',
    deep: '#10174E',
    accent: '#EBCB8B',
    page: '#FAF6EE',
    onboarding: { start: '#6E70B6', end: '#484EA7' },
  },
  typeface: { regular, medium, bold, italic },
  radius: 6,
  motif: 'night',
};

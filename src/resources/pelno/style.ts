/*
 * Colours, faces and shape of the pelno edition. Its four font files lie in a folder beside this
 * module, not in a package.
 */
import type { Look } from '../__base/style';
import regular from './fonts/PlusJakartaSans_400Regular.ttf';
import italic from './fonts/PlusJakartaSans_400Regular_Italic.ttf';
import medium from './fonts/PlusJakartaSans_600SemiBold.ttf';
import bold from './fonts/PlusJakartaSans_700Bold.ttf';

export const pelno: Look = {
  palette: { primary: '#2F3FE0', highlight: '#9A2A9A', deep: '#10174E', accent: '#FF8A6B' },
  typeface: { regular, medium, bold, italic },
  radius: 16,
  motif: 'rings',
};

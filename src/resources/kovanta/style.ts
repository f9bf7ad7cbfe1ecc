/*
 * Gives kovanta its look, with Work Sans faces from its own folder.
 */
import type { Look } from '../__base/style';
import regular from './fonts/WorkSans_400Regular.ttf';
import italic from './fonts/WorkSans_400Regular_Italic.ttf';
import medium from './fonts/WorkSans_500Medium.ttf';
import bold from './fonts/WorkSans_600SemiBold.ttf';

/**
 * `headings: 'primary'` colours product headings with `primary` instead of dark text; the pitch
 * keeps `light_text`.
 */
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

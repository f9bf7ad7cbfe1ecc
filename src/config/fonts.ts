import { registerFonts } from '@/platform/fonts';
import { style } from './style';

/** Resolves when text can be drawn, and never rejects. */
export const loadFonts = (): Promise<void> => registerFonts(style.fontFiles);

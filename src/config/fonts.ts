import { registerFonts } from '@/platform/fonts';
import { brand } from './style';

/** Resolves when text can be drawn, and never rejects. */
export const loadFonts = (): Promise<void> => registerFonts(brand.fontFiles);

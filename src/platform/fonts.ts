import { loadAsync } from 'expo-font';

export const fontFamily = (name: string): string => name;

/** Resolves when text can be drawn. A face that fails to load leaves its text in the system font. */
export const registerFonts = (files: Record<string, number | string>): Promise<void> =>
  loadAsync(files).catch(() => {});

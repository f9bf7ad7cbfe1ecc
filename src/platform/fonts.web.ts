export const fontFamily = (name: string): string => `${name}, system-ui, sans-serif`;

/** Resolves at once: the browser fetches a face when text first needs it, and shows the system font meanwhile. */
export async function registerFonts(files: Record<string, number | string>): Promise<void> {
  for (const [name, address] of Object.entries(files)) {
    document.fonts.add(new FontFace(name, `url("${address}")`, { display: 'swap' }));
  }
}

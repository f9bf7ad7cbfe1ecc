import { readFileSync } from 'node:fs';
import { type Font, parse } from 'opentype.js';

// The fonts that the app registers, and how much room their letters take.

export interface Face {
  /** The font's file. */
  file: string;
  /** Above and below the baseline, in parts of the font's size. */
  ascent: number;
  descent: number;
  /** From the beginning of one character to that of the next, in parts of the font's size. */
  advance(char: string, next?: string): number;
}

const EMOJI = /\p{Extended_Pictographic}/u;
const WITHOUT_WIDTH = /\u00ad|\u200b|\u200c|\u200d|\ufe0f/;

function readFace(file: string): Face {
  const { buffer, byteOffset, byteLength } = readFileSync(file);
  const font: Font = parse(buffer.slice(byteOffset, byteOffset + byteLength));
  const size = font.unitsPerEm;
  const widths = new Map<string, number>();

  function measure(char: string, next: string): number {
    if (WITHOUT_WIDTH.test(char)) return 0;
    // The system's own font stands in for what this one lacks.
    if (!font.hasChar(char)) return EMOJI.test(char) ? 1.2 : 0.6;
    const glyph = font.charToGlyph(char);
    const kerning = next && font.hasChar(next) ? font.getKerningValue(glyph, font.charToGlyph(next)) : 0;
    return ((glyph.advanceWidth ?? 0) + kerning) / size;
  }

  return {
    file,
    ascent: font.ascender / size,
    descent: -font.descender / size,
    advance(char, next = '') {
      const pair = char + next;
      const known = widths.get(pair);
      if (known !== undefined) return known;
      const width = measure(char, next);
      widths.set(pair, width);
      return width;
    },
  };
}

/** Shared by all phones: reading one takes longer than drawing a screen. */
const faces = new Map<string, Face>();

function faceIn(file: string): Face {
  const face = faces.get(file) ?? readFace(file);
  faces.set(file, face);
  return face;
}

/** Stands in until the app has registered a font. */
const NO_FACE: Face = { file: '', ascent: 0.95, descent: 0.25, advance: () => 0.55 };

export type Fonts = ReturnType<typeof createFonts>;

export function createFonts() {
  const files = new Map<string, string>();
  return {
    files,
    faceOf(family: unknown): Face {
      const file = files.get(String(family)) ?? [...files.values()][0];
      return file ? faceIn(file) : NO_FACE;
    },
  };
}

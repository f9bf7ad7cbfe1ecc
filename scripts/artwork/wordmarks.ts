import { readFileSync, writeFileSync } from 'node:fs';
import opentype from 'opentype.js';
import { type EditionId, editions } from '@/config/editions';
import { looks } from '@/config/looks';

type Lettering = { letters?: 'upper' | 'lower'; face?: 'regular' | 'medium' | 'italic'; spacing?: number };

/** How each name is set; by default as it is written, in the bold face. */
const lettering: Partial<Record<EditionId, Lettering>> = {
  pelno: { letters: 'lower', spacing: -0.03 },
  marvo: { letters: 'lower' },
  fendra: { letters: 'upper', spacing: 0.02 },
  sorvik: { letters: 'upper' },
  kelstad: { letters: 'upper', spacing: 0.06 },
  brekko: { letters: 'lower', spacing: -0.04 },
  morvanta: { letters: 'upper', face: 'regular', spacing: 0.2 },
  ostavo: { letters: 'lower', spacing: -0.03 },
  telmark: { letters: 'upper', spacing: 0.08 },
  'telmark-global': { face: 'medium' },
  zenvik: { letters: 'lower', face: 'medium', spacing: 0.04 },
  yolmi: { letters: 'lower', spacing: -0.02 },
  olvika: { spacing: -0.03 },
  kovanta: { spacing: -0.03 },
  quillon: { face: 'italic' },
};

/** In steps from the pen's last position, to a tenth of a unit: far shorter than what the library writes. */
function pathData({ commands }: opentype.Path): string {
  let pen = { x: 0, y: 0 };
  const tenths = (value: number) => Math.round(value * 10);
  const step = (x: number, y: number) => `${(tenths(x) - tenths(pen.x)) / 10} ${(tenths(y) - tenths(pen.y)) / 10}`;
  let data = '';
  for (const command of commands) {
    if (command.type === 'Z') continue;
    const end = step(command.x, command.y);
    if (command.type === 'M') data += `m${end}`;
    if (command.type === 'L' && end !== '0 0') data += `l${end}`;
    if (command.type === 'Q') data += `q${step(command.x1, command.y1)} ${end}`;
    if (command.type === 'C') data += `c${step(command.x1, command.y1)} ${step(command.x2, command.y2)} ${end}`;
    pen = command;
  }
  return data.replaceAll(' -', '-');
}

/** The name as an outline, centred on the height of the mark (48), so that it needs no font to be drawn. */
function outline({ id, name }: (typeof editions)[number]) {
  const { letters, face, spacing = 0 } = lettering[id] ?? {};
  const { typeface } = looks[id]();
  const file = readFileSync(String(typeface[face ?? 'bold'] ?? typeface.regular));
  const font = opentype.parse(new Uint8Array(file).buffer);
  // One glyph for each letter: the library cannot read the substitution tables of every font.
  font.stringToGlyphs = (word) => [...word].map((letter) => font.charToGlyph(letter));
  const text = { upper: name.toUpperCase(), lower: name.toLowerCase(), written: name }[letters ?? 'written'];
  const size = letters === 'upper' || name.length > 10 ? 33 : 42;
  const set = (baseline: number) => font.getPath(text, 0, baseline, size, { letterSpacing: spacing });
  const middle = font.getPath(letters === 'lower' ? 'x' : 'H', 0, 0, size).getBoundingBox().y1 / 2;
  const path = set((letters === 'lower' ? 26 : 24) - middle);
  return { width: Math.ceil(path.getBoundingBox().x2), d: pathData(path) };
}

export function writeWordmarks(): void {
  const outlines = Object.fromEntries(editions.map((edition) => [edition.id, outline(edition)]));
  writeFileSync('src/resources/__base/art/wordmarks.json', `${JSON.stringify(outlines, null, 2)}\n`);
}

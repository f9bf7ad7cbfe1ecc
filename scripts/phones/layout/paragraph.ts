import type { ViewNode } from '../views';
import type { Face, Fonts } from './fonts';

// Where the letters of a text lie.

/** Letters of one look. */
export interface Run {
  text: string;
  x: number;
  style: Record<string, unknown>;
  size: number;
  /** From the middle of its letters' box down to their baseline. */
  drop: number;
}

export interface Line {
  runs: Run[];
  width: number;
}

export interface Paragraph {
  lines: Line[];
  width: number;
  /** Of each line. */
  lineHeight: number;
  /** What the font needs for a line. */
  fontHeight: number;
  /** From the top of the first line. */
  baseline: number;
  /** Whether there was more text than lines for it. */
  isCut: boolean;
}

interface Letter {
  char: string;
  style: Record<string, unknown>;
  face: Face;
  size: number;
  width: number;
  /** A new line follows because the text says so. */
  endsLine?: boolean;
}

const INHERITED = [
  'color',
  'fontFamily',
  'fontSize',
  'letterSpacing',
  'lineHeight',
  'textDecorationLine',
  'textTransform',
];

const cases: Record<string, (text: string) => string> = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  capitalize: (text) => text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase()),
};

const numberOr = (value: unknown, other: number) => (Number.isFinite(value) ? Number(value) : other);

function lettersOf(node: ViewNode, fonts: Fonts, outer: Record<string, unknown> = {}): Letter[] {
  const style = { ...outer };
  for (const name of INHERITED) if (node.props[name] != null) style[name] = node.props[name];
  const isField = node.name.includes('TextInput');
  if (node.name !== 'RCTRawText' && !isField) return node.children.flatMap((child) => lettersOf(child, fonts, style));

  const face = fonts.faceOf(style.fontFamily);
  const size = numberOr(style.fontSize, 14);
  const spacing = numberOr(style.letterSpacing, 0);
  // An empty field is as high as one with a letter in it.
  const text = String(node.props.text || (isField && (node.props.placeholder || ' ')) || '');
  const chars = [...(cases[String(style.textTransform)]?.(text) ?? text)];
  return chars.map((char, index) => ({
    char,
    style,
    face,
    size,
    width: char === '\n' ? 0 : face.advance(char, chars[index + 1]) * size + spacing,
  }));
}

const widthOf = (letters: Letter[]) => letters.reduce((sum, { width }) => sum + width, 0);
/** A no-break space is a letter like any other. */
const isBlank = ({ char }: Letter) => /[^\S\u00a0\u202f]/.test(char);

function withoutBlanksAtEnd(letters: Letter[]): Letter[] {
  const end = letters.findLastIndex((letter) => !isBlank(letter));
  return letters.slice(0, end + 1);
}

/** Whether a line may end after the letter. */
function canEnd(letter: Letter, next: Letter | undefined): boolean {
  if (!next || isBlank(next)) return false;
  return isBlank(letter) || /[\u200b\u00ad]/.test(letter.char) || (/[-–—/]/.test(letter.char) && !/\d/.test(next.char));
}

function breakLines(letters: Letter[], room: number): Letter[][] {
  const lines: Letter[][] = [];
  let line: Letter[] = [];
  let word: Letter[] = [];
  const endLine = () => {
    lines.push(line);
    line = [];
  };
  const endWord = () => {
    if (line.length && widthOf(line) + widthOf(withoutBlanksAtEnd(word)) > room) endLine();
    // What is too long for any line is broken where it must.
    while (widthOf(withoutBlanksAtEnd(word)) > room && word.length > 1) {
      let fits = 1;
      for (let width = word[0]?.width ?? 0; ; fits += 1) {
        width += word[fits]?.width ?? 0;
        if (width > room) break;
      }
      line = word.slice(0, fits);
      word = word.slice(fits);
      endLine();
    }
    line.push(...word);
    word = [];
  };
  for (const [index, letter] of letters.entries()) {
    if (letter.char === '\n') {
      endWord();
      const last = line.at(-1);
      if (last) last.endsLine = true;
      endLine();
      continue;
    }
    word.push(letter);
    if (canEnd(letter, letters[index + 1])) endWord();
  }
  endWord();
  lines.push(line);
  return lines;
}

const lastWord = (line: Letter[]) => line.findLastIndex((letter, at) => canEnd(letter, line[at + 1])) + 1;

/** With the last word of that line on the next one, if it has another and there is room. */
function moveWord(lines: Letter[][], at: number, room: number): Letter[][] | undefined {
  const [line = [], next = []] = lines.slice(at, at + 2);
  const from = lastWord(line);
  const longer = [...line.slice(from), ...next];
  if (from === 0 || line.at(-1)?.endsLine || widthOf(longer) > room) return undefined;
  return lines.with(at, line.slice(0, from)).with(at + 1, longer);
}

/** An iPhone gives a last line of one word another one. */
const pushOut = (lines: Letter[][], room: number) =>
  (lastWord(lines.at(-1) ?? []) === 0 && moveWord(lines, lines.length - 2, room)) || lines;

/** Android makes lines about equally long. */
function balance(lines: Letter[][]): Letter[][] {
  for (let at = lines.length - 2; at >= 0; at -= 1) {
    const evener = moveWord(lines, at, widthOf(lines[at] ?? []) - 1);
    if (evener) return balance(evener);
  }
  return lines;
}

function withEllipsis(line: Letter[], room: number): Letter[] {
  const last = line.at(-1);
  if (!last) return line;
  const dots = { ...last, char: '…', width: last.face.advance('…') * last.size };
  const letters = [...line];
  while (letters.length && widthOf(letters) + dots.width > room) letters.pop();
  return [...withoutBlanksAtEnd(letters), dots];
}

function toLine(letters: Letter[]): Line {
  const runs: Run[] = [];
  let x = 0;
  let style: Letter['style'] | undefined;
  for (const letter of letters) {
    const { face, size } = letter;
    const drop = ((face.ascent - face.descent) * size) / 2;
    if (letter.style !== style) runs.push({ text: '', x, style: letter.style, size, drop });
    style = letter.style;
    const run = runs.at(-1);
    if (run) run.text += letter.char;
    x += letter.width;
  }
  return { runs, width: widthOf(withoutBlanksAtEnd(letters)) };
}

/** A little less than a pixel: what was measured must fit when it is laid out in the same width. */
const ROUNDING = 0.4;

export function layOutText(node: ViewNode, fonts: Fonts, room: number): Paragraph {
  const letters = lettersOf(node, fonts);
  const most = Number(node.props.numberOfLines) || Number.POSITIVE_INFINITY;
  if (node.props.adjustsFontSizeToFit && most === 1 && widthOf(letters) > room) {
    const scale = Math.max(room / widthOf(letters), numberOr(node.props.minimumFontScale, 0.01));
    for (const letter of letters) {
      letter.size *= scale;
      letter.width *= scale;
    }
  }
  let all = breakLines(letters, room + ROUNDING);
  const isCut = all.length > most;
  if (!isCut && all.length > 1) {
    if (node.props.lineBreakStrategyIOS === 'push-out') all = pushOut(all, room + ROUNDING);
    if (node.props.textBreakStrategy === 'balanced') all = balance(all);
  }
  const kept = all.slice(0, most);
  const last = kept.at(-1);
  // The last line shows as much as fits of what is left of it.
  const rest = last?.at(-1)?.endsLine ? [] : (all[most] ?? []);
  if (isCut && last) kept[kept.length - 1] = withEllipsis([...last, ...rest], room);

  const lines = kept.map(toLine);
  const faces = letters.length ? letters : [{ face: fonts.faceOf(node.props.fontFamily), size: 14, style: node.props }];
  const ascent = Math.max(...faces.map(({ face, size }) => face.ascent * size));
  const descent = Math.max(...faces.map(({ face, size }) => face.descent * size));
  const fontHeight = ascent + descent;
  const lineHeight = Math.max(...faces.map(({ style }) => numberOr(style.lineHeight, 0))) || fontHeight;
  return {
    lines,
    width: Math.max(0, ...lines.map(({ width }) => width)),
    lineHeight,
    fontHeight,
    baseline: ascent + (lineHeight - fontHeight) / 2,
    isCut,
  };
}

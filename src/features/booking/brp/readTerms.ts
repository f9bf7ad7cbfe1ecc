import { unescapeString } from '@/lib/text';

interface Paragraph {
  text: string;
  /** 1 for the largest. */
  heading?: number;
}

/** The references that editors of such pages leave, besides those of names. */
const decode = (text: string) =>
  unescapeString(
    text
      .replaceAll('&nbsp;', ' ')
      .replace(/&#(?:x([\da-f]{1,5})|(\d{1,6}));/gi, (_, hex, decimal) =>
        String.fromCodePoint(hex ? Number.parseInt(hex, 16) : Number(decimal)),
      ),
  );

const BLOCK_TAG = /(<\/?(?:h[1-6]|p|div|ul|ol|li|br|tr)\b[^>]*>)/i;

/** The text of an HTML page: its headings, paragraphs and list items. Whatever is no text for readers is left out. */
export function readTerms(html: string): Paragraph[] {
  const paragraphs: Paragraph[] = [];
  let opened = '';
  for (const part of html.replace(/<!--.*?-->|<(script|style)\b.*?(?:<\/\1\s*>|$)/gis, '').split(BLOCK_TAG)) {
    const [, tag] = /^<(\w+)/.exec(part) ?? [];
    if (BLOCK_TAG.test(part)) opened = tag?.toLowerCase() ?? '';
    const text = decode(part.replace(/<[^>]*>/g, ''))
      .replace(/\s+/g, ' ')
      .trim();
    if (!text) continue;
    const [, heading] = /^h(\d)$/.exec(opened) ?? [];
    paragraphs.push({ text: opened === 'li' ? `•  ${text}` : text, ...(heading && { heading: Number(heading) }) });
  }
  return paragraphs;
}

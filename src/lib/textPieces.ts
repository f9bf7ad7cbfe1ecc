/** A stretch of a longer text. `start` is its place there, which makes a stable key. */
interface Piece {
  start: number;
  text: string;
}

/** Cuts a text at every match. The matches become what `toPiece` makes of them, the rest stays plain. */
function splitAt<Extra>(text: string, pattern: RegExp, toPiece: (match: RegExpExecArray) => Extra & { text: string }) {
  const pieces: (Piece | (Piece & Extra))[] = [];
  let start = 0;
  for (const match of text.matchAll(pattern)) {
    pieces.push({ start, text: text.slice(start, match.index) }, { start: match.index, ...toPiece(match) });
    start = match.index + match[0].length;
  }
  pieces.push({ start, text: text.slice(start) });
  return pieces.filter((piece) => piece.text !== '');
}

export const splitBold = (text: string): (Piece & { bold?: boolean })[] =>
  splitAt(text, /<b>(.*?)<\/b>/gis, ([, inner = '']) => ({ text: inner, bold: true }));

// Brackets belong to an address only in pairs, and the sentence keeps its own punctuation.
const REST = String.raw`(?:[^\s<>"()]|\([^\s<>"()]*\))*(?:[^\s<>"().,;:!?'’”\]]|\([^\s<>"()]*\))`;
const LETTER = String.raw`\wÀ-ÖØ-öø-ž`;
const HOST = String.raw`(?:[${LETTER}-]{1,63}\.){1,8}`;
const MAIL = `[${LETTER}.+-]{1,64}@${HOST}[a-z]{2,}`;
// Without a scheme or "www." only well-known endings count, or "good.Then" would be a link.
const BARE = `${HOST}(?:com|org|net|info|io|app|eu|se|no|dk|de|at|ch|fi|hr|uk)(?![${LETTER}-])(?:/(?:${REST})?)?`;
const LINK = String.raw`(?:https?://|\bwww\.)${REST}|(${MAIL})|${BARE}`;
// With an area code, which tells it from other figures; and no date.
const PHONE = String.raw`((?<![\w+.,/-])(?!\d\d-\d\d-\d{4})(?:\+|\(?0)\d(?:[ ()-]{0,2}\d){5,14}(?![\w/]|[.,]\d))`;
const WEB = new RegExp(LINK, 'gi');
const WEB_OR_PHONE = new RegExp(`${LINK}|${PHONE}`, 'gi');

/** Finds the web and mail addresses of a text, and phone numbers. A link reads without its scheme and closing slash. */
export const splitLinks = (text: string, { phones = false } = {}): (Piece & { address?: string })[] =>
  splitAt(text, phones ? WEB_OR_PHONE : WEB, ([found, mail, phone]) => {
    if (mail) return { text: mail, address: `mailto:${mail}` };
    if (phone) return { text: phone, address: `tel:${phone.replace(/[ ()-]/g, '')}` };
    const bare = found.replace(/^https?:\/\//i, '');
    return { text: bare.replace(/\/$/, ''), address: bare === found ? `https://${found}` : found };
  });

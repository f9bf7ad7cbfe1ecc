/** Under each card, and over and under each title. */
export const ROOM = 8;

/** Between two cards, and over the first. */
export const CARD_GAP = 12;

/** Of a title's text, on which an iPhone cuts nothing off an "Ö", and with its room. */
export const TITLE_LINE = 28;
export const TITLE_HEIGHT = 2 * ROOM - 2 + TITLE_LINE;

export const CARD_HEIGHTS = { campaign: 78, challenge: 90, program: 104, upcoming: 92 };

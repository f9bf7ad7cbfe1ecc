import { PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';

/** Under each card, and over and under each title. Pelno, which also shows a campaign, has less, so that the days are in sight. */
export const ROOM = isWL(PELNO) ? 6 : 8;

/** Of a title's text, on which an iPhone cuts nothing off an "Ö", and with its room. */
export const TITLE_LINE = 28;
export const TITLE_HEIGHT = 2 * ROOM - 2 + TITLE_LINE;

export const CARD_HEIGHTS = { campaign: 84, challenge: 96, program: 104, upcoming: 132 };

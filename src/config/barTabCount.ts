import { config } from './config';
import { BREKKO, FENDRA, MARVO } from './editions';
import { isWL } from './isWL';

/** How many of the edition's tabs its tab bar shows. The others are reached through the menus. */
export const barTabCount = config.customStack || isWL(FENDRA) || isWL(MARVO) || isWL(BREKKO) ? 5 : 4;

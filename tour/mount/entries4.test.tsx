/*
 * Draws the fourth of four shares of the tour's entries.
 */
import { drawEntries } from './drawEntries';

drawEntries(4, 4);

/*
 * Draws the second of four shares of the tour's entries.
 */
import { drawEntries } from './drawEntries';

drawEntries(2, 4);

/*
 * Draws the first of four shares of the tour's entries.
 */
import { drawEntries } from './drawEntries';

drawEntries(1, 4);

/*
 * Draws the third of four shares of the tour's entries.
 */
import { drawEntries } from './drawEntries';

drawEntries(3, 4);

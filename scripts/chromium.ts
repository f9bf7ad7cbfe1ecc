/*
 * Sees to Chromium alone, without the bench or the gallery.
 */
import { ensureChromium } from './support/chromium';

ensureChromium();

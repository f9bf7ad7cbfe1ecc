/*
 * Spreads telmark's config into a new object, so edits there apply here too.
 */
import type { EditionConfig } from '../__base/config';
import { telmark } from '../telmark/config';

export const telmarkGlobal: EditionConfig = { ...telmark };

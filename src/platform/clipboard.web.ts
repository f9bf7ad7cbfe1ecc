/*
 * Copies text through the browser's clipboard; the promise rejects if the browser refuses.
 */
import type * as Phone from './clipboard';

export const copyText: typeof Phone.copyText = (text) => navigator.clipboard.writeText(text);

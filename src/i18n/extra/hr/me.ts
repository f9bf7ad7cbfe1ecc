/*
 * Croatian label that puts "Info:" before a given name.
 */
import type { me as english } from '../en/me';

export const me: typeof english = {
  explanation: 'Info: {{name}}',
};

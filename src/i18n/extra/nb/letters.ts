import type { letters as english } from '../en/letters';

export const letters: typeof english = {};

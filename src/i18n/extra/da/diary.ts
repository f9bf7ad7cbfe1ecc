import type { diary as english } from '../en/diary';

export const diary: typeof english = {};

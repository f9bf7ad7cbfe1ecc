import type { logging as english } from '../en/logging';

export const logging: typeof english = {};

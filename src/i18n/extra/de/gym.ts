import type { gym as english } from '../en/gym';

export const gym: typeof english = {};

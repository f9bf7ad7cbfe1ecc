import type { signIn as english } from '../en/signIn';

export const signIn: typeof english = {};

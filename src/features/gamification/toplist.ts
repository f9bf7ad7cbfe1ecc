import type { XpToplistEntry } from '@/api/social/records';
import { textOf } from '@/lib/text';

/** The service writes a single blank for who has no name. */
export const getNameForUser = ({ name, username }: XpToplistEntry): string => textOf(name).trim() || textOf(username);

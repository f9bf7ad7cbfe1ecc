import { settings } from '@/config/settings';

/** The small symbol of an activity, which lists draw in the edition's colour. */
export const diaryIconUrl = (iconId: number): string => `${settings.imageHost}/images/diary_icons/${iconId}.png`;

/** The picture of an activity, for an entry that has none of its own. */
export const heroImageUrl = (iconId: number): string => `${settings.imageHost}/images/hero/icons/${iconId}.jpg`;

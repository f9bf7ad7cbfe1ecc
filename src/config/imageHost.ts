import { settings } from './settings';

/** The picture of a kind of activity, for what has none of its own. */
export const heroIconAddress = (iconId: number): string => `${settings.imageHost}/images/hero/icons/${iconId}.jpg`;

/** The small pictogram of a kind of activity, to be tinted. */
export const diaryIconAddress = (iconId: number): string => `${settings.imageHost}/images/diary_icons/${iconId}.png`;

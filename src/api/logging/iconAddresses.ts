import { settings } from '@/config/settings';

/** The small symbol of an activity, which lists draw in the edition's colour. */
export const diaryIconUrl = (iconId: number): string => `${settings.imageHost}/images/diary_icons/${iconId}.png`;

/** The picture of an activity, for an entry that has none of its own. */
export const heroImageUrl = (iconId: number): string => `${settings.imageHost}/images/hero/icons/${iconId}.jpg`;

/** That of strength training, for an exercise without a video and for a new template. */
export const defaultExercisePicture = (): string => heroImageUrl(55);

interface Pictured {
  route_image_url?: string | null;
  header_url?: string | null;
  icon_id?: number;
}

/** The map of the route, else the entry's own picture, else that of its activity. */
export function entryPictureUrl({ route_image_url: route, header_url, icon_id }: Pictured): string | undefined {
  if (route) return routeMapUrl(route);
  return header_url || (icon_id === undefined ? undefined : heroImageUrl(icon_id));
}

/** The address of a route's map arrives URL-encoded. One that cannot be decoded is used as it stands. */
export function routeMapUrl(encoded: string): string {
  try {
    return decodeURIComponent(encoded);
  } catch {
    return encoded;
  }
}

import type { LocationObject } from 'expo-location';
import type { Place } from '@/lib/places';

/** `revoked`: the system no longer asks, and only its settings help. `off`: no app gets a position. */
export type NoPosition = 'refused' | 'revoked' | 'off' | 'unknown';

/** Nobody walks far in this time. */
const FRESH_MS = 30_000;
const PATIENCE_MS = 15_000;

const placeOf = ({ coords: { latitude, longitude } }: LocationObject): Place => ({ latitude, longitude });

async function locate(location: typeof import('expo-location')): Promise<Place | 'unknown'> {
  const held = await location.getLastKnownPositionAsync({ maxAge: FRESH_MS, requiredAccuracy: 100 });
  if (held) return placeOf(held);
  const position = location.getCurrentPositionAsync({ accuracy: location.Accuracy.Balanced }).then(placeOf);
  return Promise.race([position, new Promise<'unknown'>((resolve) => setTimeout(resolve, PATIENCE_MS, 'unknown'))]);
}

/**
 * Resolves to where the device is, or why that can't be told. The member is asked first if need be, unless `mayAsk` is
 * false: then it only has the position at hand for when it is wanted.
 */
export async function findPosition(mayAsk = true): Promise<Place | NoPosition> {
  try {
    const location = await import('expo-location');
    const { granted, canAskAgain } = await location.getForegroundPermissionsAsync();
    if (!granted && !canAskAgain) return 'revoked';
    if (!granted && !(mayAsk && (await location.requestForegroundPermissionsAsync()).granted)) return 'refused';
    if (!(await location.hasServicesEnabledAsync())) return 'off';
    return await locate(location);
  } catch {
    return 'unknown';
  }
}

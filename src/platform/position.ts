import type { LocationObject, LocationPermissionResponse } from 'expo-location';
import type { Place } from '@/lib/places';

/**
 * `revoked`: the system no longer asks, and only its settings help. `off`: no app gets a position. `inexact`: this one
 * gets only an approximate one.
 */
export type NoPosition = 'refused' | 'revoked' | 'off' | 'inexact' | 'unknown';

interface Wish {
  /** Asks the member if need be. Else it only has the position at hand for when it is wanted. */
  mayAsk?: boolean;
  /** Takes no approximate position, which is kilometres off. */
  exact?: boolean;
}

/** Nobody walks far in this time. */
const FRESH_MS = 30_000;
const PATIENCE_MS = 15_000;
const RECENT_MS = 5 * 60_000;

const isApproximate = ({ ios, android }: LocationPermissionResponse): boolean =>
  ios?.accuracy === 'reduced' || android?.accuracy === 'coarse';

async function locate(location: typeof import('expo-location')): Promise<LocationObject | null> {
  const lastKnown = (maxAge: number) => location.getLastKnownPositionAsync({ maxAge, requiredAccuracy: 100 });
  const held = await lastKnown(FRESH_MS);
  if (held) return held;
  const position = location.getCurrentPositionAsync({ accuracy: location.Accuracy.Balanced }).catch(() => null);
  const patience = new Promise<null>((resolve) => setTimeout(resolve, PATIENCE_MS, null));
  // Indoors there may be none. The member has come from outside.
  return (await Promise.race([position, patience])) ?? (await lastKnown(RECENT_MS));
}

/** Resolves to where the device is, or why that can't be told. */
export async function findPosition({ mayAsk = true, exact = false }: Wish = {}): Promise<Place | NoPosition> {
  try {
    const location = await import('expo-location');
    // First: an iPhone that has them off says that the member had refused this app.
    if (!(await location.hasServicesEnabledAsync())) return 'off';
    let permission = await location.getForegroundPermissionsAsync();
    if (!permission.granted && !permission.canAskAgain) return 'revoked';
    const isEnough = () => permission.granted && !(exact && isApproximate(permission));
    if (!isEnough() && mayAsk) permission = await location.requestForegroundPermissionsAsync();
    if (!isEnough()) return permission.granted ? 'inexact' : 'refused';
    const found = await locate(location);
    return found ? { latitude: found.coords.latitude, longitude: found.coords.longitude } : 'unknown';
  } catch {
    return 'unknown';
  }
}

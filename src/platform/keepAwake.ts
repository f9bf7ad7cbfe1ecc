import { useKeepAwake as useSystemKeepAwake } from 'expo-keep-awake';

/** Keeps the screen from dimming and locking while the caller is mounted. */
export function useKeepAwake(): void {
  // Android cannot release the lock once its activity is gone, and has no need to.
  useSystemKeepAwake(undefined, { suppressDeactivateWarnings: true });
}

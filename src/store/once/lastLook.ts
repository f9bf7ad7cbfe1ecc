import { navigationRef, screenOnTop } from '@/navigation/AppNavigation';
import { onAppStateChange } from '@/platform/appState';
import type { RootState } from '../types';

let seen: RootState | undefined;

/** The store as it stood when the member last went to another page or left the app: what they can know of by now. */
export const lastSeen = (): RootState | undefined => seen;

export function followLooks({ getState }: { getState: () => RootState }): void {
  let screen: string | undefined;
  const look = () => {
    seen = getState();
  };
  navigationRef.addListener('state', () => {
    if (screenOnTop() !== screen) look();
    screen = screenOnTop();
  });
  onAppStateChange((state) => state === 'background' && look());
}

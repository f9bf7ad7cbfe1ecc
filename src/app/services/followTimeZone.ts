import type { NavigationState, PartialState } from '@react-navigation/native';
import { TextInput } from 'react-native';
import { isAnyLeftBehind } from '@/features/common/useLeftBehind';
import { navigationRef } from '@/navigation/AppNavigation';
import { reportError } from '@/platform/reports';
import { isElsewhere } from '@/platform/timeZone';
import { getTrackStatus } from '@/platform/trackStatus';
import { restartApp } from '@/platform/updates';
import { storeIsSaved } from '@/store/persistence';
import { isSaving } from '@/store/sending';
import type { RootState, SyncThunk } from '@/store/types';

/** Whether a page lies over the first of any tab, where the member may have begun something. */
const hasOpenPage = (state: NavigationState | PartialState<NavigationState> | undefined): boolean =>
  !!state?.routes.some((route, index) => (state.type === 'stack' && index > 0) || hasOpenPage(route.state));

/** Texts that could not be sent, as on a plane, or are not sent yet, and that wait in memory only. */
const hasUnsentTexts = ({ social: { outgoing, begunMessages, unsentComments } }: RootState): boolean =>
  isAnyLeftBehind() ||
  Object.values(unsentComments).some(Boolean) ||
  Object.values(begunMessages).some(({ text, photo }) => text || photo) ||
  Object.values(outgoing).some((messages) => messages.some(({ status }) => status !== 'DELIVERED'));

/**
 * At a return to the app: starts it anew for whoever has landed in another time zone, unless they would lose something
 * that they have begun. Then a later return does. Tells whether it starts.
 */
export const followTimeZone = (): SyncThunk<boolean> => (_dispatch, getState) => {
  if (!isElsewhere() || !navigationRef.isReady() || hasOpenPage(navigationRef.getRootState())) return false;
  if (isSaving() || hasUnsentTexts(getState())) return false;
  if (TextInput.State.currentlyFocusedInput() || getTrackStatus().state === 'playing') return false;
  storeIsSaved()
    .then(restartApp)
    .catch((error) => reportError('Could not start anew in another time zone', error));
  return true;
};

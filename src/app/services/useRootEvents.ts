/*
 * Connects the store to what happens outside React: app states, reconnections and the app's own
 * events. `useRootEvents` runs `listen` in an effect, and `listen` returns one function that ends
 * every subscription. The handlers share two variables in its closure, so another store starts
 * with fresh ones.
 */
import { useEffect } from 'react';
import { refreshOauthToken } from '@/api/refresh';
import { appEvents } from '@/lib/appEvents';
import { type AppActivity, onAppStateChange } from '@/platform/appState';
import { onReconnected } from '@/platform/network';
import { showMessage } from '@/store/dialogs';
import { updateNotations } from '@/store/diary/updateNotations';
import { loadNumberOfUnreadNotifications } from '@/store/inbox/actions';
import { triggerImports } from '@/store/me/imports/actions';
import { performCodePushCheck } from '@/store/shell/actions';
import type { AppStore } from '@/store/store';
import { followTimeZone } from './followTimeZone';
import { askForLateBookings } from './lateBookings';

const IMPORT_PAUSE_MS = 900_000;

function listen({ dispatch, getState }: AppStore): () => void {
  const isLoggedIn = () => getState().auth.isLoggedIn;
  // Zero lies so far back that the first return of a signed-in member imports at once.
  let lastImport = 0;
  let wasAway = false;

  const reloadUnread = () => isLoggedIn() && dispatch(loadNumberOfUnreadNotifications());

  const onAppState = (state: AppActivity) => {
    if (state === 'background') wasAway = true;
    // A phone also reports the start, which has asked already, and every look at the system's own menus.
    if (state !== 'active' || !wasAway) return;
    wasAway = false;
    // A restart is on its way then, so the rest is left to the next start.
    if (dispatch(followTimeZone())) return;
    void dispatch(performCodePushCheck());
    reloadUnread();
    void dispatch(askForLateBookings());
    if (!isLoggedIn() || Date.now() - lastImport <= IMPORT_PAUSE_MS) return;
    // Noted before the import is sent, so one that fails also waits out the pause.
    lastImport = Date.now();
    void dispatch(triggerImports());
  };

  const stops = [
    onAppStateChange(onAppState),
    onReconnected(reloadUnread),
    appEvents.on('activityLogged', () => dispatch(updateNotations())),
    appEvents.on('activityImported', (summary) => {
      dispatch(updateNotations());
      if (summary) showMessage('', summary);
    }),
    appEvents.on('refreshTokens', refreshOauthToken),
    appEvents.on('reloadUnreadNotifications', reloadUnread),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/** Answers the app's events, and its returns to the foreground. */
export function useRootEvents(store: AppStore): void {
  useEffect(() => listen(store), [store]);
}

import { onSessionEnd } from '@/api/session';
import { loadOauthTokens } from '@/api/tokens';
import { loadFonts } from '@/config/fonts';
import { getUserLanguage } from '@/config/locale';
import { settings } from '@/config/settings';
import { brand } from '@/config/style';
import { initSoundUtils } from '@/features/media/sounds';
import { setDateLocale } from '@/i18n/dates';
import { setLocale } from '@/i18n/strings';
import { setAlertLook } from '@/platform/alert';
import { finishPushEnd } from '@/platform/push';
import { initReports, loadReporter, reportError } from '@/platform/reports';
import { noteTimeZone } from '@/platform/timeZone';
import { playbackService, trackPlayer } from '@/platform/trackPlayer';
import { boundVideoCache } from '@/platform/videoCache';
import { followLooks } from '@/store/once/lastLook';
import { restoreStore } from '@/store/persistence';
import { type AppStore, createStore } from '@/store/store';
import type { Thunk } from '@/store/types';
import { loadEntry } from '@/ui/useEntry';
import { connectApi } from './connectApi';
import { findOpening, type Opening } from './entrance';
import { screenEntry } from './registry/registry';
import { initialLoad } from './services/initialLoad';
import { selectFirstScreen } from './stacks/router';

export interface Started {
  store: AppStore;
  opening?: Opening;
}

/** Its code travels while the navigators are drawn. If that fails, drawing it tries again and tells of it. */
async function sendForFirstScreen(store: AppStore): Promise<void> {
  const screen = selectFirstScreen(store.getState());
  if (screen) await loadEntry(screenEntry(screen));
}

async function start(): Promise<Started> {
  noteTimeZone();
  initReports(settings.sentryDsn);
  setAlertLook({ accent: brand.colors.primary, danger: brand.colors.error, fontFamily: brand.fonts.body.fontFamily });
  const store = createStore();
  connectApi(store);
  followLooks(store);

  const language = getUserLanguage();
  const steps = [restoreStore(store), loadOauthTokens(), setLocale(language), setDateLocale(language), loadFonts()];
  // The app can do without any of these, if only in English.
  await Promise.all(steps.map((step) => step.catch((error) => reportError('A step of the start failed', error))));

  const opening = await findOpening(store);
  if (!opening) sendForFirstScreen(store).catch(() => {});
  return { store, opening };
}

let started: Promise<Started> | undefined;

/** All that must be done before the first screen. It runs once, even when Android mounts the app anew. */
export function startUp(): Promise<Started> {
  started ??= start();
  return started;
}

/** All that can wait until the first screen is up. */
export const finishStart = (): Thunk => (dispatch) => {
  loadReporter();
  playbackService();
  // A coach's audio plays on when its page is left, but it belongs to the member.
  onSessionEnd(trackPlayer.stop);
  initSoundUtils();
  void boundVideoCache();
  finishPushEnd();
  return dispatch(initialLoad());
};

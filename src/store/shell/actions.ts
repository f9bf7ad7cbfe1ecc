import { joinTexts } from '@/lib/text';
import { pageOnTop } from '@/navigation/AppNavigation';
import { device } from '@/platform/device';
import { reportError } from '@/platform/reports';
import { chooseDeployment, downloadUpdate, restartApp, runningUpdateLabel } from '@/platform/updates';
import { storeIsSaved } from '../persistence';
import type { Thunk } from '../types';
import { CODEPUSH_SET_PROGRESS, CODEPUSH_SET_STAGING, CODEPUSH_SET_VERSION } from './reducer';

function versionString(staging: boolean): string {
  const parts = [staging ? 'Staging' : 'Production', `${device.version}-${device.buildNumber}`, runningUpdateLabel()];
  return ` ${joinTexts(parts, ' ')}`;
}

/** What takes longer at a start, as on a slow line, goes on out of sight. */
const LONGEST_COVER_MS = 10_000;

/** `mayInstall` is asked once there is an update. From then on it covers the app, for `coverMs` at most, and restarts it. */
const check =
  (mayInstall: () => boolean, coverMs?: number): Thunk =>
  async (dispatch, getState) => {
    const { staging } = getState().codepush;
    dispatch(CODEPUSH_SET_VERSION(versionString(staging)));
    let installNow: boolean | undefined;
    let uncovering: ReturnType<typeof setTimeout> | undefined;
    const uncover = () => {
      installNow = false;
      dispatch(CODEPUSH_SET_PROGRESS(null));
    };
    try {
      chooseDeployment(staging ? 'staging' : 'production');
      const downloaded = await downloadUpdate((percent) => {
        installNow ??= mayInstall();
        if (installNow) dispatch(CODEPUSH_SET_PROGRESS(percent));
        if (installNow && coverMs) uncovering ??= setTimeout(uncover, coverMs);
      }).finally(() => clearTimeout(uncovering));
      if (downloaded && installNow) await storeIsSaved().then(restartApp);
    } catch (error) {
      reportError('The update check failed', error);
    }
    if (installNow) uncover();
  };

/**
 * The check at start: an update is downloaded in view, and the app restarts with it. On a slow line the member may have
 * moved on by then, and be writing. The update then waits for the next start.
 */
export const initCodepush = (): Thunk => (dispatch) => dispatch(check(pageOnTop().isOnTop, LONGEST_COVER_MS));

/** The check on coming back to the app. The member may be in a workout, so the update waits for the next start. */
export const performCodePushCheck = (): Thunk => check(() => false);

export const setStaging =
  (staging: boolean): Thunk =>
  async (dispatch) => {
    dispatch(CODEPUSH_SET_STAGING(staging));
    await dispatch(check(() => true));
  };

/*
 * Sends, fetches and accepts offers of a workout copy between friends, and reports the progress to
 * the friend slice. Fetching and accepting follow one path: a start action, the call through
 * `callApi`, an alert if it failed, then the closing action, and a boolean for the caller. Sending
 * hands its actions and alert texts to `submit` instead.
 */
import { callApi } from '@/api/callApi';
import { errorCodeOf } from '@/api/ResponseError';
import type { UserId } from '@/api/social/records';
import { UserService } from '@/api/user/UserService';
import { strings } from '@/i18n/strings';
import { showMessage } from '../alerts';
import { submit } from '../social/submit';
import type { Thunk } from '../types';
import {
  ACCEPT_COPY_REQUEST_LOADED,
  ACCEPTING_COPY_REQUEST,
  ACCEPTING_COPY_REQUEST_FAIL,
  COPY_REQUEST_FAIL,
  COPY_REQUEST_LOADED,
  COPY_REQUEST_SENT,
  GETTING_COPY_REQUEST,
  GETTING_COPY_REQUEST_FAIL,
  SENDING_COPY_REQUEST,
} from './reducer';

/**
 * Error code that gets an alert of its own when accepting fails: 20 shows the already-shared
 * texts, another code the general failure to share.
 */
const ALREADY_RECEIVED = 20;

const showShareFailure = () => showMessage(strings('social.errors.title'), strings('social.errors.share'));

/** Offers a friend a copy of a workout. */
export const shareWorkout = (userId: UserId, type: string, refId: number | string) =>
  submit({
    request: UserService.sendCopyRequest(userId, type, refId),
    start: SENDING_COPY_REQUEST(),
    end: COPY_REQUEST_SENT(),
    failed: COPY_REQUEST_FAIL(),
    alertTitle: 'social.errors.title',
    alert: 'social.errors.share',
  });

export const getCopyRequest =
  (id: number | string): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(GETTING_COPY_REQUEST());
    const { error, payload } = await callApi(dispatch, UserService.getCopyRequest(id));
    if (error) showShareFailure();
    // `payload.result` is read only without an error. A failure sets the request data to null, so
    // an older request doesn't remain.
    dispatch(error ? GETTING_COPY_REQUEST_FAIL() : COPY_REQUEST_LOADED({ data: payload.result }));
    return !error;
  };

export const acceptCopyRequest =
  (id: number | string): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(ACCEPTING_COPY_REQUEST());
    const { error, payload } = await callApi(dispatch, UserService.acceptCopyRequest(id));
    if (!error) {
      dispatch(ACCEPT_COPY_REQUEST_LOADED({ templateId: payload.result.template_id }));
      return true;
    }
    if (errorCodeOf(payload) !== ALREADY_RECEIVED) showShareFailure();
    else showMessage(strings('social.errors.already_shared_title'), strings('social.errors.already_shared'));
    // Needed after either alert, since this is what ends the accepting state.
    dispatch(ACCEPTING_COPY_REQUEST_FAIL());
    return false;
  };

/*
 * Loads the member's notifications, unread count and coaches into the home state, and sends the
 * push token to the platform. The loads run under a busy flag of their own, while the token
 * touches neither state nor flag.
 */
import { callApi } from '@/api/callApi';
import { GetMyCoachesService } from '@/api/inbox/GetMyCoachesService';
import { GetNotificationsService } from '@/api/inbox/GetNotificationsService';
import { SendPushTokenService } from '@/api/inbox/SendPushTokenService';
import type { Thunk } from '../../types';
import { loader } from '../kinds';
import { GOT_NUMBER_OF_UNREAD_NOTIFICATIONS, MY_COACHES_LOADED, NOTIFICATIONS_LOADED } from './reducer';

/** A failure counts as nothing unread. */
export const loadNumberOfUnreadNotifications = () =>
  loader({
    busy: 'gettingUnreadNotificationCount',
    request: GetNotificationsService.getUnread(),
    loaded: ({ result }) => GOT_NUMBER_OF_UNREAD_NOTIFICATIONS(result),
    // Files an empty result, so that a count from an earlier load does not linger.
    failed: () => GOT_NUMBER_OF_UNREAD_NOTIFICATIONS({}),
  });

/** The first page, or the one after `notificationsLastId`. */
export const loadNotifications = (lastId = 0) =>
  loader({
    busy: 'loadingNotifications',
    request: GetNotificationsService.loadNotifications(lastId),
    // `after` tells the reducer where the page belongs; 0 stands for the first page.
    loaded: ({ result }) => NOTIFICATIONS_LOADED({ after: lastId, page: result }),
  });

export const getMyCoaches = () =>
  loader({
    busy: 'coachesLoading',
    request: GetMyCoachesService.getCoaches(),
    loaded: ({ result }) => MY_COACHES_LOADED(result),
  });

/**
 * A failure shows solely in the result: false, with no alert.
 */
export const sendPushToken =
  (token: string): Thunk<boolean> =>
  async (dispatch) =>
    !(await callApi(dispatch, SendPushTokenService.sendToken(token))).error;

/*
 * Loads notifications and coaches into the store and sends the push token. Each function only
 * describes its request and what follows it; `load` and `save` do the running.
 */
import { GetMyCoachesService } from '@/api/inbox/GetMyCoachesService';
import { GetNotificationsService } from '@/api/inbox/GetNotificationsService';
import { SendPushTokenService } from '@/api/inbox/SendPushTokenService';
import { busyFlag } from '../busy';
import { load, save } from '../work';
import { GOT_NUMBER_OF_UNREAD_NOTIFICATIONS, MY_COACHES_LOADED, NOTIFICATIONS_LOADED } from './reducer';

/** A failure counts as nothing unread. */
export const loadNumberOfUnreadNotifications = () =>
  load({
    request: GetNotificationsService.getUnread(),
    loaded: GOT_NUMBER_OF_UNREAD_NOTIFICATIONS,
    // The empty payload takes the place of counts that could not be fetched.
    failed: () => GOT_NUMBER_OF_UNREAD_NOTIFICATIONS({}),
  });

/** The first page, or the one after `notificationsLastId`. */
export const loadNotifications = (lastId = 0) =>
  load({
    request: GetNotificationsService.loadNotifications(lastId),
    // The reducer also gets the id that was asked for, so it can tell a first page (0) from a
    // later one.
    loaded: (page) => NOTIFICATIONS_LOADED({ after: lastId, page }),
  });

export const coachesLoading = busyFlag('coachesLoading');

export const getMyCoaches = () =>
  load({
    busy: coachesLoading,
    request: GetMyCoachesService.getCoaches(),
    loaded: MY_COACHES_LOADED,
  });

/**
 * There is no alert to show on failure, as the user didn't ask for this.
 */
export const sendPushToken = (token: string) => save({ request: SendPushTokenService.sendToken(token), tell: null });

/*
 * Sends, looks up and accepts requests to copy a workout, each through the shared helpers for
 * loading and saving. Failures are told in the words for sharing, apart from one error code on
 * accepting.
 */
import { errorCodeOf } from '@/api/ResponseError';
import type { UserId } from '@/api/social/records';
import { UserService } from '@/api/user/UserService';
import { strings } from '@/i18n/strings';
import { showMessage, type Tell, tellFailed } from '../dialogs';
import { newTemplate } from '../once/newTemplate';
import { answered, sendAndTell } from '../sending';
import { load, loadOne, save } from '../work';

const ALREADY_RECEIVED = 20;

const tellNotShared = tellFailed('social.errors.share', 'social.errors.title');

/** Offers a friend a copy of a workout. */
export const shareWorkout = (userId: UserId, type: string, refId: number | string) =>
  save({ request: UserService.sendCopyRequest(userId, type, refId), tell: tellNotShared });

/**
 * Resolves to null once the request no longer exists and to undefined after another failure, so a
 * page can tell the two apart.
 */
export const getCopyRequest = (id: number | string) =>
  loadOne({ request: UserService.getCopyRequest(id), tell: tellNotShared });

const newCopy = (id: number | string, title: string) =>
  newTemplate<{ result: { template_id: number } }>({
    workout: { template_name: title },
    draft: `copy request ${id}`,
    // With a template_id the copy exists already: it is answered in the shape of a reply, and the
    // request is not accepted a second time.
    save: (template_id) => (template_id ? answered({ result: { template_id } }) : UserService.acceptCopyRequest(id)),
  });

const tellNotAccepted: Tell = (failure, offersRetry) =>
  errorCodeOf(failure) === ALREADY_RECEIVED
    ? showMessage(strings('social.errors.already_shared_title'), strings('social.errors.already_shared'))
    : tellNotShared(failure, offersRetry);

/** Accepts the workout with this title. Resolves to where the member's own copy is. */
export const acceptCopyRequest = (id: number | string, title: string) =>
  load({ request: sendAndTell(newCopy(id, title), tellNotAccepted) });

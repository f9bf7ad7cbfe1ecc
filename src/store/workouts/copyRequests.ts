import { errorCodeOf } from '@/api/ResponseError';
import type { Outcome } from '@/api/request';
import type { UserId } from '@/api/social/records';
import { UserService } from '@/api/user/UserService';
import { GetHubTemplatesService } from '@/api/workouts/hubServices';
import { strings } from '@/i18n/strings';
import { showMessage, tellFailed } from '../dialogs';
import { sendOnce } from '../once/sendOnce';
import type { Thunk } from '../types';
import { load, loadOne, save } from '../work';

const ALREADY_RECEIVED = 20;

const tellNotShared = tellFailed('social.errors.share', 'social.errors.title');

/** Offers a friend a copy of a workout. */
export const shareWorkout = (userId: UserId, type: string, refId: number | string) =>
  save({ request: UserService.sendCopyRequest(userId, type, refId), tell: tellNotShared });

export const getCopyRequest = (id: number | string) =>
  loadOne({ request: UserService.getCopyRequest(id), tell: tellNotShared });

const newCopy =
  (id: number | string, title: string): Thunk<Outcome<{ result: { template_id: number } }>> =>
  (dispatch, getState) =>
    dispatch(
      sendOnce({
        key: `copy request ${id}`,
        trace: { fields: { name: title }, known: getState().home.templates.map(({ template_id }) => template_id) },
        look: GetHubTemplatesService.load(0),
        read: ({ result }) => result.templates.map(({ template_id, name }) => ({ id: template_id, name })),
        save: (templateId) =>
          templateId ? { result: { template_id: templateId } } : UserService.acceptCopyRequest(id),
      }),
    );

/** Accepts the workout with this title. Resolves to where the member's own copy is. */
export const acceptCopyRequest = (id: number | string, title: string) =>
  load({
    request: newCopy(id, title),
    tell(failure) {
      if (errorCodeOf(failure) !== ALREADY_RECEIVED) tellNotShared();
      else showMessage(strings('social.errors.already_shared_title'), strings('social.errors.already_shared'));
    },
  });

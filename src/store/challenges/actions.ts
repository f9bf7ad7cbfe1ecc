import { ChallengesService } from '@/api/challenges/ChallengesService';
import type { ActivityTypeId, ChallengeId, ChallengeRecord, Participation } from '@/api/challenges/records';
import { errorCodeOf, isGone } from '@/api/ResponseError';
import { type Day, today } from '@/lib/days';
import { showFailure, type Tell, tellFailed } from '../dialogs';
import { doOnce } from '../once/doOnce';
import { sendOnce } from '../once/sendOnce';
import { answered, deletion } from '../sending';
import type { SyncThunk, Thunk } from '../types';
import { loadOne, save } from '../work';
import { isGoalAchieved } from './goals';
import { challengeComments, challengeResult, getActiveCompanyChallenges, rowsOf, selectRows } from './lists';
import { getActiveChallenges } from './overview';
import { CHALLENGE_LOADED, LEAVE_CHALLENGE_LOADED } from './reducer';

const NO_ACCESS = 31;

const tellNoAccess = tellFailed('challenges.errors.31', 'start.errors.title');

const challengeLoad = (id: ChallengeId) => ({
  request: ChallengesService.getChallenge(id),
  // Filed under the id that the screen asked for.
  loaded: (challenge: ChallengeRecord) => CHALLENGE_LOADED({ challenge: { ...challenge, id: Number(id) } }),
  gone: () => LEAVE_CHALLENGE_LOADED({ id }),
});

const hasNoAccess = (failure: Error) => errorCodeOf(failure) === NO_ACCESS;

/** It is gone, for everyone or for the member, who may have left it. */
const isLost = (failure: Error) => hasNoAccess(failure) || isGone(failure);

/** Resolves to null when it is gone. */
const loadChallenge = (id: ChallengeId, tell?: Tell) => loadOne({ ...challengeLoad(id), tell }, isLost);

export const getChallenge = (id: ChallengeId) =>
  loadChallenge(id, (failure) => (hasNoAccess(failure) ? tellNoAccess() : showFailure(failure)));

/** For the page of a program, which outlives its challenge and says itself that this is gone. */
export const getProgramChallenge = (id: ChallengeId) =>
  loadChallenge(id, (failure) => !isLost(failure) && showFailure(failure));

/** Brings a challenge up to date behind the member's back, who must not take a failure for that of their own work. */
export const refreshChallenge = (id: ChallengeId) => loadChallenge(id);

/** Notes what the member has changed at once, so that it also stands when the challenge can't be loaded again. */
const changeOwnPart =
  (id: ChallengeId, changes: Partial<Participation>): Thunk<unknown> =>
  (dispatch, getState) => {
    const held = getState().challenges.challenges[id];
    const participant_info = held && { ...held.participant_info, ...changes };
    if (participant_info) dispatch(CHALLENGE_LOADED({ challenge: { ...held, participant_info } }));
    return dispatch(refreshChallenge(id));
  };

const countedNow = (activities: readonly ActivityTypeId[]): Partial<Participation> => ({
  selected_activities: Object.fromEntries(activities.map((activity) => [activity, true])),
});

/** The member may have gone back to the lists before the service had answered. */
const reloadLists = (): SyncThunk => (dispatch) => {
  void dispatch(getActiveChallenges());
  void dispatch(getActiveCompanyChallenges());
  void dispatch(getActiveChallenges(0, true));
};

export const joinChallenge = (id: ChallengeId, startDate?: Day, activities?: readonly ActivityTypeId[]) =>
  save({
    request: doOnce({
      key: `join challenge ${id}`,
      request: ChallengesService.joinChallenge(id, startDate, activities),
      look: ChallengesService.getChallenge(id),
      isDone: ({ participant_info }) => participant_info.participating,
      update: activities && ChallengesService.updateChallengeActivities(id, activities),
    }),
    saved: (): Thunk<unknown> => (dispatch) => {
      dispatch(reloadLists());
      return dispatch(changeOwnPart(id, { participating: true, ...(activities && countedNow(activities)) }));
    },
  });

/** Says which activities count for the member from now on. */
export const updateChallengeActivities = (id: ChallengeId, activities: readonly ActivityTypeId[]) =>
  save({
    request: ChallengesService.updateChallengeActivities(id, activities),
    saved: (): Thunk<unknown> => (dispatch) =>
      Promise.all([dispatch(changeOwnPart(id, countedNow(activities))), dispatch(challengeResult(id))]),
  });

/** `close` closes the challenge's own screen, which would otherwise be seen without its record. */
export const leaveChallenge = (id: ChallengeId, close?: () => void) =>
  save({
    request: deletion(ChallengesService.leaveChallenge(id)),
    saved: (): SyncThunk => (dispatch) => {
      close?.();
      dispatch(LEAVE_CHALLENGE_LOADED({ id }));
      dispatch(reloadLists());
    },
  });

export const inviteChallenge = (id: ChallengeId, userIds: readonly number[]) =>
  save({ request: ChallengesService.invite(id, userIds) });

/** Marks a text goal as achieved today. The friends hear of it, and so must not twice. */
export const updateChallengeResult = (id: ChallengeId) =>
  save({
    request: doOnce({
      key: `goal ${id}`,
      request: ChallengesService.updateResult(id, today()),
      look: ChallengesService.getChallenge(id),
      isDone: ({ participant_info }) => isGoalAchieved(participant_info.status),
    }),
    saved: () => (dispatch) => void dispatch(changeOwnPart(id, { status: 'achieved' })),
  });

export const sendComment =
  (id: ChallengeId, text: string): Thunk<boolean> =>
  (dispatch, getState) => {
    const me = getState().home.user.id;
    const request = sendOnce({
      key: `challenge comment ${id} ${text}`,
      fields: { comment: text, user: me },
      look: () => ChallengesService.getChallengeComments(id),
      read: ({ result }) => result.comments.map(({ user, ...comment }) => ({ ...comment, user: user.id })),
      save: (storedId) => (storedId ? answered({}) : ChallengesService.sendComment(id, text)),
      hasSeen: (storedId, state) =>
        selectRows(rowsOf.comments(id))(state).rows.some((comment) => comment.id === storedId),
    });
    return dispatch(save({ request, saved: () => challengeComments(id), tell: tellFailed('social.errors.comment') }));
  };

/*
 * Sends a member's comment or boost for a diary entry and then brings the held copy of that entry
 * up to date. `react` posts first and stops on an error; otherwise it awaits `refreshActivity`,
 * which fetches the entry by its position in the list instead of by id. That position may have
 * shifted meanwhile, so the held lists are compared with the reply.
 */
import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import { PostBoostService } from '@/api/diary/PostBoostService';
import { PostCommentService } from '@/api/diary/PostCommentService';
import type { NotationRecord } from '@/api/diary/records';
import type { RequestDescriptor } from '@/api/request';
import type { Thunk } from '../../types';
import type { BusyFlag } from '../busy';
import { whileBusy } from '../kinds';
import { loadActivities, loadLatestActivities } from './lists';
import { ACTIVITY_REFRESHED, isSameEntry } from './reducer';

/** Reloads the performed entry at a position. A list that holds another entry there is out of date, and is reloaded. */
export const refreshActivity = (index: number): Thunk =>
  whileBusy('refreshingItem', async (dispatch, getState) => {
    const { error, payload } = await callApi(dispatch, GetActivitiesService.loadOne(index));
    if (error) return;
    const [notation] = payload.result.diarynotations;
    if (notation) dispatch(ACTIVITY_REFRESHED({ notation }));

    // No held entry at the position means nothing to reload. If the reply is empty, any entry held
    // there counts as moved.
    const hasMoved = (held?: NotationRecord) => held && !(notation && isSameEntry(held, notation));
    // Read after the dispatch above, so the comparison sees the state with the refreshed entry.
    const { activities, latestActivities } = getState().home;
    // The limit keeps a long list from shrinking: with 120 entries held it asks for 120, with 20
    // held for 50.
    await Promise.all([
      hasMoved(activities[index]) && dispatch(loadActivities({ limit: Math.max(activities.length, 50) })),
      hasMoved(latestActivities[index]) && dispatch(loadLatestActivities()),
    ]);
  });

/** True once the card holds the outcome. A failure says nothing and returns nothing. */
const react =
  (busy: BusyFlag, request: RequestDescriptor, index: number): Thunk<true | undefined> =>
  async (dispatch) => {
    // The flag covers the post alone; the refresh that follows has its own.
    const { error } = await dispatch(whileBusy(busy, () => callApi(dispatch, request)));
    if (error) return undefined;
    // The outcome of the refresh is not checked, so a reaction that was posted still gives true
    // when the refresh fails.
    await dispatch(refreshActivity(index));
    return true;
  };

export const sendCommentAndReloadLatestActivities = (
  id: number,
  text: string,
  type: string | undefined,
  index: number,
) => react('postingComment', PostCommentService.postComment(id, text, type), index);

export const sendBoostAndReloadLatestActivities = (
  id: number,
  boost: boolean,
  type: string | undefined,
  index: number,
) => react('postingBoost', PostBoostService.postBoost(id, boost, type), index);

/*
 * Sends comments and boosts on diary entries and then brings the affected card up to date. The
 * three exported actions differ only in their request; `react` saves it, refreshes the entry at
 * `index` on success and names the failure otherwise. The refresh fetches one entry by position,
 * which is why it also checks that the held lists still agree with the service about that
 * position.
 */
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import { PostBoostService } from '@/api/diary/PostBoostService';
import type { NotationRecord } from '@/api/diary/records';
import { DeleteCommentService } from '@/api/social/DeleteCommentService';
import { tellFailed } from '../dialogs';
import { newComment } from '../once/newComment';
import { deletion, type Sendable } from '../sending';
import type { Thunk } from '../types';
import { load, save } from '../work';
import { loadActivities, loadLatestActivities } from './lists';
import { ACTIVITY_REFRESHED, isSameEntry } from './reducer';

/** Reloads the performed entry at a position. A list that holds another entry there is out of date, and is reloaded. */
export const refreshActivity =
  (index: number): Thunk =>
  async (dispatch, getState) => {
    const page = await dispatch(load({ request: GetActivitiesService.loadOne(index) }));
    if (!page) return;
    const [notation] = page.diarynotations;
    if (notation) dispatch(ACTIVITY_REFRESHED({ notation }));

    // Nothing held at the position means nothing to reload. With workout 7 held at index 2 and
    // workout 9 answered, the list has shifted and is loaded again; the same happens when the
    // service has no entry there. `activities` is reloaded to its present length, at least 50, so
    // a long list does not shrink.
    const hasMoved = (held?: NotationRecord) => held && !(notation && isSameEntry(held, notation));
    const { activities, latestActivities } = getState().home;
    await Promise.all([
      hasMoved(activities[index]) && dispatch(loadActivities({ limit: Math.max(activities.length, 50) })),
      hasMoved(latestActivities[index]) && dispatch(loadLatestActivities()),
    ]);
  };

/** Ends once the card holds the outcome. */
const react = (what: 'comment' | 'boost', request: Sendable<{ result?: unknown }>, index: number) =>
  save({ request, saved: () => refreshActivity(index), tell: tellFailed(`social.errors.${what}`) });

export const sendCommentAndReloadLatestActivities = (
  id: number,
  text: string,
  type: string | undefined,
  index: number,
) => react('comment', newComment(id, text, type), index);

export const sendBoostAndReloadLatestActivities = (
  id: number,
  boost: boolean,
  type: string | undefined,
  index: number,
) => react('boost', PostBoostService.postBoost(id, boost, type), index);

/**
 * A failed deletion shows the same text as a failed comment.
 */
export const deleteCommentAndReloadLatestActivities = (commentId: number, id: number, type: string, index: number) =>
  react('comment', deletion(DeleteCommentService.deleteNotationComment(commentId, id, type)), index);

import { isAnyOf } from '@reduxjs/toolkit';
import { GET_NOTATION_LOADED } from '../../diary/entry/reducer';
import { ACTIVITY_REFRESHED } from '../../diary/reducer';
import { GROUP_ITEM_REFRESHED } from '../../groups/feed/reducer';
import type { SocialCases } from '../../slices/social';
import { ITEM_REFRESHED } from '../feed/reducer';
import { ITEM_REFRESHED as PROFILE_ITEM_REFRESHED } from '../profile/reducer';
import { isSameComment, THREAD_LOADED, threadOf } from './reducer';

/** The loads of one item. A list may have been asked for before the comment was sent. */
const bringsComments = isAnyOf(
  ITEM_REFRESHED,
  GROUP_ITEM_REFRESHED,
  PROFILE_ITEM_REFRESHED,
  GET_NOTATION_LOADED,
  ACTIVITY_REFRESHED,
  THREAD_LOADED,
);

type Brought = ReturnType<
  typeof ITEM_REFRESHED | typeof GET_NOTATION_LOADED | typeof ACTIVITY_REFRESHED | typeof THREAD_LOADED
>['payload'];

function threadIn(payload: Brought) {
  if ('item' in payload) return { thread: threadOf({ id: payload.item.id }), comments: payload.item.object.comments };
  if ('record' in payload) return { thread: payload.key, comments: payload.record.comments };
  if ('thread' in payload) return payload;
  const { type, data } = payload.notation;
  return { thread: threadOf({ kind: type, id: data.id ?? 0 }), comments: data.comments };
}

/** A comment that was sent from here, has arrived, and then is missing has been deleted on another phone. */
export const addDeletedElsewhere = (builder: SocialCases) =>
  builder.addMatcher(bringsComments, (state, { payload }) => {
    const { thread, comments = [] } = threadIn(payload);
    state.sentComments = state.sentComments.filter((sent) => {
      if (sent.thread !== thread) return true;
      const isThere = comments.some((one) => isSameComment(sent.comment, one));
      const isDeleted = sent.hasArrived && !isThere;
      sent.hasArrived = isThere;
      return !isDeleted;
    });
  });

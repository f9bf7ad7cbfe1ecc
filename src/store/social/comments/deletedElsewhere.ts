import { isAnyOf } from '@reduxjs/toolkit';
import type { CommentRecord } from '@/api/diary/records';
import { GET_NOTATION_LOADED } from '../../diary/entry/reducer';
import { GROUP_ITEM_REFRESHED, GROUP_ITEMS_LOADED } from '../../groups/feed/reducer';
import type { SocialCases } from '../../slices/social';
import { ITEM_REFRESHED, ITEMS_LOADED } from '../feed/reducer';
import { isSameComment, threadOf } from './reducer';

const bringsComments = isAnyOf(
  ITEMS_LOADED,
  GROUP_ITEMS_LOADED,
  ITEM_REFRESHED,
  GROUP_ITEM_REFRESHED,
  GET_NOTATION_LOADED,
);

/** A comment that was sent from here, has arrived, and then is missing has been deleted on another phone. */
export const addDeletedElsewhere = (builder: SocialCases) =>
  builder.addMatcher(bringsComments, (state, { payload }) => {
    const items = 'items' in payload ? payload.items : 'item' in payload ? [payload.item] : [];
    const threads = new Map<string, readonly CommentRecord[] | undefined>(
      items.map(({ id, object }) => [threadOf({ id }), object.comments]),
    );
    if ('record' in payload) threads.set(payload.key, payload.record.comments);
    state.sentComments = state.sentComments.filter((sent) => {
      if (!threads.has(sent.thread)) return true;
      const isThere = !!threads.get(sent.thread)?.some((one) => isSameComment(sent.comment, one));
      const isDeleted = sent.hasArrived && !isThere;
      sent.hasArrived = isThere;
      return !isDeleted;
    });
  });

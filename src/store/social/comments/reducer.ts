import { createAction } from '@reduxjs/toolkit';
import type { CommentRecord } from '@/api/diary/records';
import { notationKey } from '../../diary/entry/reducer';
import type { SocialCases } from '../../slices/social';

/** What comments are posted under. Feed items and diary entries are numbered apart. */
export interface CommentTarget {
  kind?: string;
  id: number;
}

export const threadOf = ({ kind = 'streamitem', id }: CommentTarget): string => notationKey(kind, id);

/** A sent comment whose id never came is known by its writer and text. */
export const isSameComment = (sent: CommentRecord, held: CommentRecord): boolean =>
  sent.id > 0 ? sent.id === held.id : sent.user.id === held.user.id && sent.comment === held.comment;

/** Of an item that its screen holds itself. */
export const THREAD_LOADED = createAction<{ thread: string; comments?: readonly CommentRecord[] }>(
  'SOCIAL_THREAD_LOADED',
);

/** The service has taken it. Lists show it from then on, whether or not their reload succeeds. */
export const COMMENT_SENT = createAction<{ thread: string; comment: CommentRecord }>('SOCIAL_COMMENT_SENT');
export const COMMENT_REMOVED = createAction<{ id: number; removed: boolean }>('SOCIAL_COMMENT_REMOVED');
/** A text that could not be sent, which joins what waits already, or the empty text in place of it. */
export const COMMENT_KEPT = createAction<{ thread: string; text: string }>('SOCIAL_COMMENT_KEPT');

const MOST_HELD = 100;

export function addCommentCases(builder: SocialCases): void {
  builder
    .addCase(COMMENT_SENT, (state, { payload }) => {
      state.sentComments = [...state.sentComments, payload].slice(-MOST_HELD);
    })
    .addCase(COMMENT_REMOVED, (state, { payload: { id, removed } }) => {
      const others = state.removedCommentIds.filter((other) => other !== id);
      state.removedCommentIds = removed ? [...others, id].slice(-MOST_HELD) : others;
    })
    .addCase(COMMENT_KEPT, (state, { payload: { thread, text } }) => {
      const held = text && state.unsentComments[thread];
      state.unsentComments[thread] = held ? `${held}\n${text}` : text;
    });
}

import dayjs from 'dayjs';
import { GetNotationService } from '@/api/diary/notationServices';
import { PostCommentService } from '@/api/diary/PostCommentService';
import type { CommentRecord } from '@/api/diary/records';
import type { Outcome } from '@/api/request';
import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import { COMMENT_SENT, threadOf } from '../social/comments/reducer';
import type { Thunk } from '../types';
import { sendOnce } from './sendOnce';

/** Comments on an entry of the diary, or on a "streamitem" of a feed, once. */
export const newComment =
  (id: number, text: string, kind = 'streamitem'): Thunk<Outcome<{ result?: Partial<CommentRecord> }>> =>
  async (dispatch, getState) => {
    const { id: me = 0, username, firstname = '', lastname = '', image } = getState().home.user;
    const mine = (comments: readonly CommentRecord[] | undefined) =>
      (comments ?? []).filter(({ user }) => user.id === me);
    const comment = {
      key: `comment ${kind} ${id} ${text}`,
      trace: { fields: { comment: text }, known: [] },
      save: (storedId?: number) =>
        storedId ? { result: { id: storedId } } : PostCommentService.postComment(id, text, kind),
    };
    const outcome = await dispatch(
      kind === 'streamitem'
        ? sendOnce({
            ...comment,
            look: GetFriendsFlowService.loadOne(id),
            read: ({ result }) => mine(result.object.comments),
          })
        : sendOnce({
            ...comment,
            look: GetNotationService.load(id, kind),
            read: ({ result }) => mine(result.comments),
          }),
    );
    if (outcome.error) return outcome;
    const user = { id: me, username, first_name: firstname, last_name: lastname, image };
    const created_at = dayjs().format('YYYY-MM-DD HH:mm:ss');
    // A reply without the id has saved the comment all the same.
    const stored = outcome.payload.result?.id ?? -Date.now();
    dispatch(
      COMMENT_SENT({ thread: threadOf({ kind, id }), comment: { id: stored, comment: text, user, created_at } }),
    );
    return outcome;
  };

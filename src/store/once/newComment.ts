import { GetNotationService } from '@/api/diary/notationServices';
import { PostCommentService } from '@/api/diary/PostCommentService';
import type { CommentRecord } from '@/api/diary/records';
import type { Outcome } from '@/api/request';
import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import type { Thunk } from '../types';
import { sendOnce } from './sendOnce';

/** Comments on an entry of the diary, or on a "streamitem" of a feed, once. */
export const newComment =
  (id: number, text: string, kind = 'streamitem'): Thunk<Outcome<{ result?: CommentRecord }>> =>
  (dispatch, getState) => {
    const me = getState().home.user.id;
    const mine = (comments: readonly CommentRecord[] | undefined) =>
      (comments ?? []).filter(({ user }) => user.id === me);
    const comment = {
      key: `comment ${kind} ${id} ${text}`,
      trace: { fields: { comment: text }, known: [] },
      save: (storedId?: number) => (storedId ? {} : PostCommentService.postComment(id, text, kind)),
    };
    return dispatch(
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
  };

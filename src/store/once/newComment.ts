/*
 * Posts a comment through sendOnce and then adds it to the store without loading the thread again.
 * commentOnce describes the request: how to send it, where to look for it after a lost answer, and
 * which stored comments cannot be the lost one. newComment dispatches that and passes a success on
 * to the comments reducer.
 */
import dayjs from 'dayjs';
import { GetNotationService } from '@/api/diary/notationServices';
import { PostCommentService } from '@/api/diary/PostCommentService';
import type { CommentRecord } from '@/api/diary/records';
import type { Outcome } from '@/api/request';
import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import { notationKey } from '../diary/entry/reducer';
import { heldEntries } from '../diary/heldEntries';
import { answered, type Sendable } from '../sending';
import { COMMENT_SENT, type CommentTarget, threadOf } from '../social/comments/reducer';
import type { RootState, Thunk } from '../types';
import { sendOnce } from './sendOnce';

/** Comments that the member can know of, on an entry of the diary or an item of a feed. */
function heldComments(state: RootState, target: Required<CommentTarget>): number[] {
  const { notation, social } = state;
  const { kind, id } = target;
  const items = [...social.streamitems, ...social.groupitems, ...social.postitems];
  // Entries of the diary are matched by type as well as by id. The opened one may be undefined,
  // which the flatMap below passes over.
  const holders =
    kind === 'streamitem'
      ? items.filter((item) => item.id === id).map(({ object }) => object)
      : [
          notation.notations[notationKey(kind, id)],
          ...heldEntries(state)
            .filter(({ type, data }) => type === kind && data.id === id)
            .map(({ data }) => data),
        ];
  const sent = social.sentComments.filter(({ thread }) => thread === threadOf(target)).map(({ comment }) => comment);
  return [...sent, ...holders.flatMap((holder) => holder?.comments ?? [])].map((comment) => comment.id);
}

/**
 * Reduces the author to an id, so that a record compares with the fields that were sent: user {
 * id: 3, ... } becomes user: 3.
 */
const written = (comments: readonly CommentRecord[] = []) =>
  comments.map(({ id, comment, user }) => ({ id, comment, user: user.id }));

function commentOnce(id: number, text: string, kind: string, me: number) {
  const comment = {
    key: `comment ${kind} ${id} ${text}`,
    fields: { comment: text, user: me },
    // With a storedId nothing is posted. The reply is made up in the same shape, so the caller
    // need not tell the two cases apart.
    save: (storedId?: number): Sendable<{ result?: Partial<CommentRecord> }> =>
      storedId ? answered({ result: { id: storedId } }) : PostCommentService.postComment(id, text, kind),
    // An equal comment that the member could already see is not the lost one: whoever types it
    // again wants a second.
    hasSeen: (storedId: number, state: RootState) => heldComments(state, { kind, id }).includes(storedId),
  };
  return kind === 'streamitem'
    ? sendOnce({
        ...comment,
        look: () => GetFriendsFlowService.loadOne(id),
        read: ({ result }) => written(result.object.comments),
      })
    : sendOnce({
        ...comment,
        look: () => GetNotationService.load(id, kind),
        read: ({ result }) => written(result.comments),
      });
}

/** Comments on an entry of the diary, or on a "streamitem" of a feed, once. */
export function newComment(
  id: number,
  text: string,
  kind = 'streamitem',
): Thunk<Outcome<{ result?: Partial<CommentRecord> }>> {
  // Made at the first dispatch, since the member's id comes from the store, and reused when the
  // same thunk is dispatched again.
  let request: ReturnType<typeof commentOnce> | undefined;
  return async (dispatch, getState) => {
    const { id: me = 0, username, firstname = '', lastname = '', image } = getState().home.user;
    request ??= commentOnce(id, text, kind, me);
    const outcome = await dispatch(request);
    if (outcome.error) return outcome;
    const user = { id: me, username, first_name: firstname, last_name: lastname, image };
    const created_at = dayjs().format('YYYY-MM-DD HH:mm:ss');
    // A reply without the id has saved the comment all the same.
    const stored = outcome.payload.result?.id ?? -Date.now();
    // Put together from the member's profile, since after a retry the reply may hold no more than
    // the id.
    dispatch(
      COMMENT_SENT({ thread: threadOf({ kind, id }), comment: { id: stored, comment: text, user, created_at } }),
    );
    return outcome;
  };
}

import { useState } from 'react';
import type { CommentRecord } from '@/api/diary/records';
import type { RouteParams } from '@/navigation/types';
import { tellFailed } from '@/store/dialogs';
import { deleteNotationComment_nostate } from '@/store/diary/entry/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { COMMENT_KEPT, COMMENT_REMOVED, type CommentTarget, threadOf } from '@/store/social/comments/reducer';
import { deleteStreamComment_nostate, sendComment_nostate } from '@/store/social/feed/actions';
import { askedTarget } from '../../commentedItem';
import { findTarget } from './useCommentedItem';
import { useComments } from './useComments';

type Caller = Pick<RouteParams['comments'], 'onUploadComment' | 'onDeleteComment' | 'id' | 'parentType' | 'target'>;

/**
 * The comments that are shown, and how to add and remove one. A caller with callbacks sends the requests and hands
 * over a fresh list. Otherwise they are sent from here.
 */
export function useThread(
  loaded: readonly CommentRecord[] | undefined,
  target: CommentTarget | undefined,
  caller: Caller,
) {
  const dispatch = useAppDispatch();
  const comments = useComments(loaded, target);
  const [underWay, setUnderWay] = useState(0);
  // The item may still be loading, but the route says from the start which it is.
  const draft = threadOf(askedTarget(caller));
  const unsent = useAppSelector(({ social }) => social.unsentComments[draft]);

  async function waitFor(work: Promise<boolean>): Promise<boolean> {
    setUnderWay((count) => count + 1);
    const worked = await work;
    setUnderWay((count) => count - 1);
    return worked;
  }

  async function post(text: string): Promise<boolean> {
    const found = target ?? (await dispatch(findTarget(caller)));
    if (!found) tellFailed('social.errors.comment')();
    return !!found && !!(await dispatch(sendComment_nostate(found.id, text, found.kind)));
  }

  /** The screen may be left meanwhile. A text that was refused then waits for the member's return. */
  async function send(text: string): Promise<boolean> {
    dispatch(COMMENT_KEPT({ thread: draft, text: '' }));
    const sent = await (caller.onUploadComment ?? post)(text);
    if (!sent) dispatch(COMMENT_KEPT({ thread: draft, text }));
    return sent;
  }

  async function erase(id: number): Promise<boolean> {
    if (!target) return false;
    dispatch(COMMENT_REMOVED({ id, removed: true }));
    const erased = await dispatch(
      target.kind === 'streamitem'
        ? deleteStreamComment_nostate(id, target.id)
        : deleteNotationComment_nostate(id, target.id, target.kind ?? 'workout'),
    );
    if (!erased) dispatch(COMMENT_REMOVED({ id, removed: false }));
    return erased;
  }

  async function remove(id: number): Promise<boolean> {
    if (!caller.onDeleteComment) return erase(id);
    const removed = await caller.onDeleteComment(id);
    if (removed) dispatch(COMMENT_REMOVED({ id, removed }));
    return removed;
  }

  return {
    comments,
    unsent,
    waiting: underWay > 0,
    send: (text: string) => waitFor(send(text)),
    remove: (id: number) => (caller.onDeleteComment ? waitFor(remove(id)) : remove(id)),
  };
}

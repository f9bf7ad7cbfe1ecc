import dayjs from 'dayjs';
import { useState } from 'react';
import type { CommentRecord } from '@/api/diary/records';
import type { RouteParams } from '@/navigation/types';
import { selectUser } from '@/store/home/user/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { deleteNotationComment_nostate } from '@/store/notation/actions';
import { deleteStreamComment_nostate, sendComment_nostate } from '@/store/social/feed/actions';
import type { CommentTarget } from '../../commentedItem';

type Callbacks = Pick<RouteParams['comments'], 'onUploadComment' | 'onDeleteComment'>;

/**
 * The comments that are shown, and how to add and remove one. A caller with callbacks sends the requests and hands
 * over a fresh list. Otherwise they are sent from here, and what they change is laid over the given list.
 */
export function useThread(given: readonly CommentRecord[] = [], target: CommentTarget | undefined, caller: Callbacks) {
  const dispatch = useAppDispatch();
  const { id: myId = 0, username, firstname = '', lastname = '', image } = useAppSelector(selectUser);
  const [added, setAdded] = useState<CommentRecord[]>([]);
  const [removedIds, setRemovedIds] = useState<number[]>([]);
  const [underWay, setUnderWay] = useState(0);

  async function waitFor(work: Promise<boolean>): Promise<boolean> {
    setUnderWay((count) => count + 1);
    const worked = await work;
    setUnderWay((count) => count - 1);
    return worked;
  }

  async function post(comment: string): Promise<boolean> {
    const saved = target && (await dispatch(sendComment_nostate(target.id, comment, target.kind)));
    if (!saved) return false;
    const user = { id: myId, username, first_name: firstname, last_name: lastname, image };
    const created_at = dayjs().format('YYYY-MM-DD HH:mm:ss');
    // A reply without the id has saved the comment all the same.
    setAdded((held) => [...held, { id: saved.id ?? -Date.now(), comment, user, created_at }]);
    return true;
  }

  async function erase(id: number): Promise<boolean> {
    if (!target) return false;
    setRemovedIds((held) => [...held, id]);
    const erased = await dispatch(
      target.kind === 'streamitem'
        ? deleteStreamComment_nostate(id, target.id)
        : deleteNotationComment_nostate(id, target.id, target.kind),
    );
    if (!erased) setRemovedIds((held) => held.filter((other) => other !== id));
    return erased;
  }

  const all = [...given, ...added.filter(({ id }) => !given.some((known) => known.id === id))];
  return {
    comments: all.filter(({ id }) => !removedIds.includes(id)),
    waiting: underWay > 0,
    send: (text: string) => waitFor((caller.onUploadComment ?? post)(text)),
    remove: (id: number) => (caller.onDeleteComment ? waitFor(caller.onDeleteComment(id)) : erase(id)),
  };
}

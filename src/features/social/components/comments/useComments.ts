import { useMemo } from 'react';
import type { CommentRecord } from '@/api/diary/records';
import { useAppSelector } from '@/store/hooks';
import { type CommentTarget, threadOf } from '@/store/social/comments/reducer';

const none: readonly CommentRecord[] = [];

/** A sent comment whose id never came is known by its writer and text. */
const isSame = (sent: CommentRecord, held: CommentRecord) =>
  sent.id > 0 ? sent.id === held.id : sent.user.id === held.user.id && sent.comment === held.comment;

/** A list of comments as a load has brought it, with what the member has sent and removed since. */
export function useComments(loaded: readonly CommentRecord[] = none, target: CommentTarget | undefined) {
  const { sentComments, removedCommentIds } = useAppSelector(({ social }) => social);
  const thread = target && threadOf(target);
  return useMemo(() => {
    const sent = sentComments.filter((one) => one.thread === thread).map(({ comment }) => comment);
    const missing = sent.filter((one) => !loaded.some((held) => isSame(one, held)));
    return [...loaded, ...missing].filter(({ id }) => !removedCommentIds.includes(id));
  }, [loaded, thread, sentComments, removedCommentIds]);
}

import { useMemo } from 'react';
import type { CommentRecord } from '@/api/diary/records';
import { useAppSelector } from '@/store/hooks';
import { type CommentTarget, isSameComment, threadOf } from '@/store/social/comments/reducer';

const none: readonly CommentRecord[] = [];

/** A list of comments as a load has brought it, with what the member has sent and removed since. */
export function useComments(loaded: readonly CommentRecord[] = none, target: CommentTarget | undefined) {
  const { sentComments, removedCommentIds } = useAppSelector(({ social }) => social);
  const thread = target && threadOf(target);
  return useMemo(() => {
    const sent = sentComments.filter((one) => one.thread === thread).map(({ comment }) => comment);
    const missing = sent.filter((one) => !loaded.some((held) => isSameComment(one, held)));
    return [...loaded, ...missing].filter(({ id }) => !removedCommentIds.includes(id));
  }, [loaded, thread, sentComments, removedCommentIds]);
}

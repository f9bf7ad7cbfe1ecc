/*
 * Joins a card's boost and comment state with the store actions that send them. The `index` given
 * to the actions is the card's place in the list of activities, so it must match that list.
 */
import { useState } from 'react';
import type { CommentRecord, NotationRecord } from '@/api/diary/records';
import { useComments } from '@/features/social/components/comments/useComments';
import { useBoost } from '@/features/social/components/useBoost';
import { useSubmit } from '@/lib/useSubmit';
import {
  deleteCommentAndReloadLatestActivities,
  refreshActivity,
  sendBoostAndReloadLatestActivities,
  sendCommentAndReloadLatestActivities,
} from '@/store/diary/reactions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';

/** A card's boost and comments. Both show at once, and are taken back when the service refuses them. */
export function useCardReactions(id: number, { type, data }: NotationRecord, index: number) {
  const dispatch = useAppDispatch();
  const me = useAppSelector(selectUser);
  const [text, setText] = useState('');
  // Shown after the list that it was written under, until a reload replaces that list.
  const [written, setWritten] = useState<{ under: CommentRecord[]; comment: CommentRecord }>();
  const held = useComments(data.comments, { kind: type, id });

  const boost = useBoost(Boolean(data.pepped), (boosted) =>
    dispatch(sendBoostAndReloadLatestActivities(id, boosted, type, index)),
  );
  const uploadComment = (comment: string) => dispatch(sendCommentAndReloadLatestActivities(id, comment, type, index));
  const deleteComment = (commentId: number) =>
    dispatch(deleteCommentAndReloadLatestActivities(commentId, id, type, index));

  // The field is emptied before the sending, so the next comment can be begun at once. On failure
  // the text goes back in front of what was typed since: "Well" failing while "done" is typed
  // gives "Well done".
  const send = useSubmit(async () => {
    if (!text) return;
    const user = { id: me.id ?? 0, first_name: me.firstname ?? '', last_name: me.lastname ?? '', image: me.image };
    // The id 0 and the empty date only fill the record until the service's own version arrives.
    setWritten({ under: held, comment: { id: 0, comment: text, created_at: '', user } });
    setText('');
    if (await uploadComment(text)) return;
    setWritten(undefined);
    setText((begun) => (begun ? `${text} ${begun}` : text));
  });

  // The lists are compared by identity: once `held` is another array, the written comment is
  // dropped, so it does not show twice beside its reloaded copy.
  return {
    boost,
    comments: written && written.under === held ? [...held, written.comment] : held,
    field: { text, onChangeText: setText, sending: send.busy, onSend: send.run },
    uploadComment,
    deleteComment,
    refresh: () => dispatch(refreshActivity(index)),
  };
}

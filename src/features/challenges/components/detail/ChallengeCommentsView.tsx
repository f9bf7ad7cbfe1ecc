/*
 * Shows a challenge's comments as a chat and sends new ones. The rows and their loading states
 * come from useRows, and toMessage turns each row into the shape that Chat draws. The draft is
 * kept here, not in the chat, so that a comment that could not be sent can be put back into the
 * field.
 */
import { useState } from 'react';
import type { ChallengeCommentRow } from '@/api/challenges/records';
import { userNameOf } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { sendComment } from '@/store/challenges/actions';
import { challengeComments, rowsOf } from '@/store/challenges/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Chat } from '@/ui/chat/Chat';
import { useRows } from '../../useRows';

const toMessage = ({ id, comment, date, user }: ChallengeCommentRow) => ({
  id,
  text: comment,
  createdAt: date,
  user: { id: user.id, name: userNameOf(user), avatar: user.image },
});

/** What the participants say to each other. */
export function ChallengeCommentsView({ challengeId }: { challengeId: number }) {
  const dispatch = useAppDispatch();
  const { id: ownId } = useAppSelector(selectUser);
  const { data, ...states } = useRows(
    rowsOf.comments(challengeId),
    (lastId) => challengeComments(challengeId, lastId),
    () => challengeComments(challengeId, 0, true),
  );
  const [text, setText] = useState('');
  // The field is emptied before the request, while `text` in this closure still holds what was
  // submitted. If "Hello" fails after "Bye" was begun, the field reads "Hello", a line break and
  // "Bye". An empty draft is not sent.
  const send = useSubmit(async () => {
    if (text === '') return;
    setText('');
    if (await dispatch(sendComment(challengeId, text))) return;
    // The next one may be begun already. Both are kept.
    setText((begun) => (begun ? `${text}\n${begun}` : text));
  });
  return (
    <Chat
      {...states}
      messages={data.map(toMessage)}
      currentUserId={ownId}
      empty={{ title: strings('feed.no_comments') }}
      placeholder={strings('boost_placeholder')}
      value={text}
      onChangeText={setText}
      onSubmit={send.run}
      sending={send.busy}
    />
  );
}

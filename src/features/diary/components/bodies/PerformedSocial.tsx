/*
 * Shows who boosted an entry and what was commented on it, with a field to add a comment. The
 * boosts come straight from the entry's data, while the comments pass through useComments, whose
 * list may differ from the loaded one. A draft is kept here in local state; sending goes through
 * the store, and a failed attempt puts the draft back into the field.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NotationData, Reactor } from '@/api/diary/records';
import { brand } from '@/config/style';
import { displayName, toSocialUser } from '@/features/common/displayName';
import { useComments } from '@/features/social/components/comments/useComments';
import { dateText, spacedDash } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { sendComment } from '@/store/diary/entry/actions';
import { useAppDispatch } from '@/store/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { CardSection } from '@/ui/layout/Section';
import { LongRows } from '@/ui/lists/LongRows';
import { Text } from '@/ui/text/Text';
import { CommentField } from '../CommentField';
import type { Owner } from '../detail/CrewliftPoints';

/**
 * A portrait that opens the person's profile, except for the owner of the entry, who gets the bare
 * picture.
 */
function Face({ person, owner, size }: { person: Reactor; owner: Owner; size: number }) {
  const name = displayName(toSocialUser(person));
  const picture = <Avatar uri={person.image} name={name} size={size} />;
  if (person.id === owner.id) return picture;
  return (
    <Touchable
      label={strings('feed.profile_of', { name })}
      onPress={() => ReactNavigationActions.friend({ userId: person.id })}
    >
      {picture}
    </Touchable>
  );
}

interface Props {
  notationId: number;
  notationType: string;
  data: NotationData;
  user: Owner;
}

/** All boosts and comments of an entry, and a field for one more. */
export function PerformedSocial({ notationId, notationType, data, user }: Props) {
  // The counts may exceed the lists, so they are taken from the data where it has them, and the
  // lists' lengths only fill in. These defaults apply to undefined alone, not to null.
  const { pepps = [], comments: loaded = [], pepp_count = pepps.length, comment_count = loaded.length } = data;
  // The heading below adds the difference between this list and the loaded one to the count. With
  // a count of 12, 3 comments loaded and 4 in this list, it says 12 + 4 - 3 = 13.
  const comments = useComments(loaded, { kind: notationType, id: notationId });
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  // useSubmit supplies `busy`, which disables the send button while this function runs.
  const send = useSubmit(async () => {
    // Blank text is dropped without a request. The trimming is only for this test: the comment is
    // sent with its spaces.
    if (!text.trim()) return;
    // Clears the field before the request, so that the member can start on the next comment at
    // once. `text` in this closure still holds the old words, which the lines below rely on.
    setText('');
    // A truthy result means that the comment was sent. Otherwise the words return: after a failed
    // "Nice" with "Also" already typed, the field reads "Nice Also". The updater function is
    // needed because only it sees what was typed during the wait.
    if (await dispatch(sendComment(notationId, notationType, text, data.date))) return;
    // The next one may be begun already. Both are kept, in the one line that there is.
    setText((begun) => (begun ? `${text} ${begun}` : text));
  });

  return (
    <CardSection title={strings('notations.social')}>
      <Text variant="h7">{strings('notations.boosts_x', { boosts: pepp_count })}</Text>
      {pepps.length > 0 ? (
        <View style={styles.faces}>
          <LongRows
            items={pepps}
            renderRow={(boost) => <Face key={boost.user.id} person={boost.user} owner={user} size={40} />}
          />
        </View>
      ) : null}
      <Text variant="h7">
        {strings('notations.comments_x', { comments: comment_count + comments.length - loaded.length })}
      </Text>
      <LongRows
        items={comments}
        renderRow={({ id, comment, created_at, user: writer }) => (
          <View key={id} style={styles.comment}>
            <Face person={writer} owner={user} size={32} />
            <View style={styles.texts}>
              <Text>
                <Text variant="h7">{displayName(toSocialUser(writer))}</Text>
                {spacedDash()}
                {comment}
              </Text>
              <Text variant="italic" size={12} color={brand.colors.light_text}>
                {dateText(created_at, 'DD MMMM')}
              </Text>
            </View>
          </View>
        )}
      />
      <CommentField
        placeholder={strings('notations.comment_placeholder')}
        text={text}
        onChangeText={setText}
        sending={send.busy}
        onSend={send.run}
      />
    </CardSection>
  );
}

/**
 * The faces wrap onto further lines, as every boost in the data is shown. In a comment, `flex: 1`
 * keeps a long text within the space beside the portrait.
 */
const styles = StyleSheet.create({
  faces: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  comment: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  texts: { flex: 1, gap: 2 },
});

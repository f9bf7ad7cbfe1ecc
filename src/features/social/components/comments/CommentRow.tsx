/*
 * Renders one comment of a thread as a card with the writer's picture, name, text and date. A
 * press on the upper part opens the writer's profile. The remove button shows only when the
 * writer's id equals that of the user in the store, and it reports to the parent through
 * `onRemove` after a confirmation, so the row itself changes no stored comments.
 */
import { StyleSheet, View } from 'react-native';
import type { CommentRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { displayName, toSocialUser } from '@/features/common/displayName';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { confirm } from '@/store/dialogs';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Card } from '@/ui/layout/Card';
import { GUTTER } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';

interface Props {
  comment: CommentRecord;
  onRemove: (commentId: number) => void;
}

/**
 * Sets both the picture's size and the text's indent, 40 + 12 = 52, because the picture is
 * positioned absolutely and takes up no width of its own.
 */
const AVATAR = 40;

/**
 * Inside the function `comment` is the text of the record, not the record itself.
 */
export function CommentRow({ comment: { id, comment, user, created_at }, onRemove }: Props) {
  const isOwn = useAppSelector((state) => selectUser(state).id === user.id);
  const name = displayName(toSocialUser(user));

  // Nothing happens unless the dialog is answered with yes. The parent's work is not awaited here,
  // so the row shows no progress or failure.
  const remove = async () => {
    const question = strings('delete_comment_confirmation_text');
    if (await confirm(strings('notations.delete_confirmation'), question, { destructive: true })) onRemove(id);
  };

  // When `dateText` gives nothing back, the raw `created_at` is shown instead of a gap.
  return (
    <Card style={styles.card}>
      <Touchable
        label={joinTexts([`${name}:`, comment], ' ')}
        onPress={() => ReactNavigationActions.friend({ userId: user.id })}
      >
        <Avatar uri={user.image} name={name} size={AVATAR} style={styles.picture} />
        <Text style={[styles.indented, styles.text]}>
          <Text variant="h7">{`${name}  `}</Text>
          {comment}
        </Text>
      </Touchable>
      <View style={[styles.indented, styles.footer]}>
        <Text variant="smallBody" color={brand.colors.light_text}>
          {dateText(created_at, 'D MMMM HH:mm') || created_at}
        </Text>
        {isOwn ? (
          <Touchable label={strings('social.remove')} hitSlop={12} onPress={remove}>
            <Text variant="h8" color={brand.colors.linkText}>
              {strings('social.remove')}
            </Text>
          </Touchable>
        ) : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, marginHorizontal: GUTTER, marginBottom: 12, padding: 12 },
  picture: { position: 'absolute' },
  indented: { marginLeft: AVATAR + 12 },
  text: { lineHeight: 20 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 14 },
});

/*
 * Previews an item's comments in one pressable block: a line leading to all of them when there are
 * several, then the last one, cut at two lines.
 */
import { StyleSheet } from 'react-native';
import type { CommentRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { displayName, toSocialUser } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';

interface Props {
  comments: readonly CommentRecord[];
  onCommentsPressed: () => void;
}

/** The newest comment, and the way to the others. */
export function Comments({ comments, onCommentsPressed }: Props) {
  // Takes the last of the array, so the caller must pass the comments oldest first. An empty array
  // gives undefined, and nothing is drawn.
  const newest = comments.at(-1);
  if (!newest) return null;
  const author = displayName(toSocialUser(newest.user));
  // The count includes the comment that is shown: three comments give 3, not 2. For a single
  // comment the text is '', which also leaves out its line below.
  const showAll = comments.length > 1 ? strings('home.show_all_comments', { count: comments.length }) : '';
  return (
    <Touchable
      label={joinTexts([`${author}:`, newest.comment, showAll], ' ')}
      onPress={onCommentsPressed}
      style={styles.block}
    >
      {showAll ? (
        <Text variant="smallBody" color={brand.colors.light_text}>
          {showAll}
        </Text>
      ) : null}
      <Text numberOfLines={2} style={styles.comment}>
        <Text variant="h7">{`${author}  `}</Text>
        {newest.comment}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ block: { gap: 3 }, comment: { lineHeight: 20 } });

/*
 * Draws one post as a card that can be pressed or held: its title beside its date, and below them
 * the beginning of its text, where it has any.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { type Post, postDate } from '../../journal';

interface Props {
  post: Post;
  onPress: () => void;
  onLongPress: () => void;
}

/**
 * The handlers go on to the card as they come. Label and style are set after them and so could not
 * be overridden by them.
 */
export function PostCard({ post, ...press }: Props) {
  const { title, description } = post.data;
  // Worked out from the current day at each render, so "Today" can turn into "Yesterday" while the
  // stored post stays the same.
  const date = postDate(post, useToday());
  return (
    <Card {...press} label={joinTexts([title, date, description])} style={styles.card}>
      <View style={styles.head}>
        <Text variant="header" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text variant="smallBody" color={brand.colors.light_text}>
          {date}
        </Text>
      </View>
      {description ? (
        // Line breaks would waste some of the few lines.
        <Text numberOfLines={5} style={styles.text}>
          {description.replace(/\s+/g, ' ')}
        </Text>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  title: { flex: 1 },
  text: { lineHeight: 21 },
});

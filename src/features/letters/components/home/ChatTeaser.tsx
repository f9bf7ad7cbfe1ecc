/*
 * Shows a card that opens the chat with the given coach and, while messages are unread, their
 * number and a short caption. The number comes from the store and not from the coach, so the card
 * redraws when it changes there. Opening goes through openChat of CoachRow, so both ways into the
 * chat pass the same user id and name.
 */
import { StyleSheet } from 'react-native';
import type { StoreCoach } from '@/api/shop/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { useAppSelector } from '@/store/hooks';
import { NumberBadge } from '@/ui/feedback/NumberBadge';
import { Avatar } from '@/ui/images/Avatar';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { openChat } from './CoachRow';

/** The way to the chat with the coach. It counts all that is unread, whoever has written. */
export function ChatTeaser({ coach }: { coach: StoreCoach }) {
  // With 3 unread, the badge and the caption appear and the label ends in the caption and ": 3";
  // at 0 all of these are left out.
  const unread = useAppSelector((state) => state.home.unreadMessagesCount);
  const title = strings('home.chat');
  const news = strings('unread_messages');
  return (
    <Card
      label={joinTexts([title, unread > 0 && `${news}: ${unread}`])}
      onPress={() => openChat(coach)}
      style={styles.card}
    >
      <Avatar uri={coach.user.image} name={displayName(coach.user)} size={40} />
      <Text variant="h5" style={styles.title}>
        {title}
      </Text>
      {unread > 0 ? (
        <>
          <NumberBadge number={unread} />
          <Text variant="smallBody" numberOfLines={2} style={styles.news}>
            {news}
          </Text>
        </>
      ) : null}
      <Picture name="arrow_right" size={18} color={brand.colors.grey} />
    </Card>
  );
}

/**
 * The title takes the free width and so moves the rest to the end of the row. The caption may
 * shrink, so a long one wraps instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  title: { flex: 1, marginLeft: 4 },
  news: { flexShrink: 1 },
});

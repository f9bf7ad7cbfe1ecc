/*
 * Shows the coach's picture and name, with a chat button and an instruction where the caller
 * passes them. It doesn't check itself whether a chat exists: ProgramTab does that and sets
 * `hasChat`. openChat is exported because ChatTeaser uses it too, so a change to it affects both
 * ways into the chat.
 */
import { StyleSheet, View } from 'react-native';
import type { StoreCoach } from '@/api/shop/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Avatar } from '@/ui/images/Avatar';
import { Card } from '@/ui/layout/Card';
import { LongText } from '@/ui/text/LongText';
import { Text } from '@/ui/text/Text';

/**
 * The chat is addressed by the id of the coach's user, and displayName gives the recipient the
 * same name that the card shows.
 */
export const openChat = ({ user }: StoreCoach) =>
  ReactNavigationActions.chat({ userId: user.id, recipientName: displayName(user) });

interface Props {
  coach: StoreCoach;
  /**
   * ProgramTab leaves it out for a course, where ChatTeaser leads to the chat instead.
   */
  hasChat?: boolean;
  /** What the coach has written last. */
  instruction?: string;
}

/** Who leads the program. */
export function CoachRow({ coach, hasChat, instruction }: Props) {
  const name = displayName(coach.user);
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Avatar uri={coach.user.image} name={name} size={56} />
        <View style={styles.texts}>
          <Text variant="smallBody" color={brand.colors.light_text}>
            {strings('shop.coach')}
          </Text>
          <Text variant="h5" numberOfLines={2}>
            {name}
          </Text>
        </View>
        {hasChat ? (
          <OutlineButton
            text={strings('home.chat')}
            color={brand.colors.primary}
            onPress={() => openChat(coach)}
            style={styles.chat}
          />
        ) : null}
      </View>
      {instruction ? <LongText text={instruction} /> : null}
    </Card>
  );
}

/**
 * `flex: 1` on the texts keeps a long name within the space beside the chat button, where it can
 * take two lines.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  chat: { minWidth: 85 },
});

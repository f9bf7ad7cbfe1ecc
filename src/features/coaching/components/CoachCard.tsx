/*
 * Shows a program's coach as a card with two destinations: the picture and name open the coach's
 * page, while the unread count and the button below open the chat. The count is read from the
 * store, the rest comes from the caller. Without `hasChat` only the way to the coach's page is
 * left, however many messages are unread.
 */
import { StyleSheet, View } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { NumberBadge } from '@/ui/feedback/NumberBadge';
import { Avatar } from '@/ui/images/Avatar';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

interface Props {
  coach: NonNullable<ActiveProgramRecord['coach']>;
  /**
   * Left out, it counts as no chat.
   */
  hasChat?: boolean;
}

/** Who leads the program, and the way to write to them. */
export function CoachCard({ coach, hasChat }: Props) {
  // All that is unread: the service does not count them by sender.
  const unread = useAppSelector((state) => state.home.unreadMessagesCount);
  const name = displayName(coach.user);
  const caption = strings('home.active_program.coach');
  // One unread message takes the singular, two or more the plural. Zero would get the singular
  // too, but the count isn't drawn then.
  const isNew = strings(unread > 1 ? 'new_plural' : 'new_singular');
  // Shared by the unread count and the button, so that both lead to the same conversation. The
  // name goes along as the recipient's.
  const chat = () => ReactNavigationActions.chat({ userId: coach.user.id, recipientName: name });
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Touchable
          label={joinTexts([caption, name])}
          onPress={() => ReactNavigationActions.coach({ coach })}
          style={[styles.row, styles.coach]}
        >
          <View style={styles.ring}>
            <Avatar uri={coach.user.image} name={name} size={66} />
          </View>
          <View style={styles.texts}>
            <Text variant="smallBody" color={brand.colors.light_text}>
              {caption}
            </Text>
            <Text variant="h5" numberOfLines={2}>
              {name}
            </Text>
          </View>
        </Touchable>
        {hasChat && unread > 0 ? (
          <Touchable label={`${strings('unread_messages')}: ${unread}`} onPress={chat} style={styles.unread}>
            <NumberBadge number={unread} />
            <Text variant="smallBody">{isNew}</Text>
          </Touchable>
        ) : null}
      </View>
      {hasChat ? (
        <GradientButton
          text={strings('home.active_program.chat')}
          size="large"
          colorPreset="primary"
          onPress={chat}
          style={styles.chat}
        />
      ) : null}
    </Card>
  );
}

/**
 * The ring's radius is half its width: the picture's 66, twice 2 of padding and twice 1 of border
 * make 72, hence 36. A new picture size needs a new radius.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  coach: { flex: 1 },
  ring: { padding: 2, borderWidth: 1, borderRadius: 36, borderColor: brand.colors.primary },
  texts: { flex: 1, gap: 2 },
  unread: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  chat: { alignSelf: 'stretch' },
});

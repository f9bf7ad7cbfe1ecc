/*
 * Draws one notification of the inbox, either as a plain row or as a card with a picture and a
 * button. `NotificationView` chooses by the notification's type and makes one `open` handler for
 * both forms, which leads to `handleNotification`. Both take the avatar with its unread dot from
 * `Sender` and the wording of the time from `timeText`.
 */
import dayjs from 'dayjs';
import { Pressable, StyleSheet, View } from 'react-native';
import type { NotificationRecord } from '@/api/inbox/records';
import { brand } from '@/config/style';
import { ageText } from '@/features/common/ageText';
import { displayName } from '@/features/common/displayName';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { joinTexts, textOf } from '@/lib/text';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Icon } from '@/ui/images/Icon';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { ShadedTexts } from '@/ui/images/ShadedTexts';
import { Text } from '@/ui/text/Text';
import { useNow } from '@/ui/useNow';
import { handleNotification } from '../../handleNotification';

/**
 * 604,800,000 ms. The comparison is strict, so exactly a week no longer counts as recent.
 */
const WEEK_MS = 7 * 24 * 60 * 60 * 1000;

/**
 * Gives an age within a week of `now` and a date beyond it. Three days ago differ by 259,200,000
 * ms, which is under the limit, so `ageText` words it; eight days are 691,200,000 ms, so
 * `dateText` does.
 */
function timeText(timestamp: string, now: number): string {
  // The past gives a negative difference, so without `Math.abs` every old timestamp would count as
  // recent. An empty or missing timestamp becomes null, which dayjs takes as an invalid date,
  // where undefined would mean the present. The difference is then NaN, the comparison is false,
  // and `dateText` gets the value.
  const isRecent = Math.abs(dayjs(timestamp || null).diff(now)) < WEEK_MS;
  return isRecent ? ageText(timestamp, now) : dateText(timestamp, 'ddd DD MMM HH:mm');
}

function Sender({ notification: { sender, new: isNew } }: Props) {
  return (
    <View>
      <Avatar uri={sender.image} name={displayName(sender)} size={45} />
      {isNew ? <View style={styles.dot} /> : null}
    </View>
  );
}

interface Props {
  notification: NotificationRecord;
}

export function NotificationView({ notification }: Props) {
  const { type, target } = notification;
  // The target's type picks the page. The notification's own type and record go along because some
  // openers need them: a workout opens its comments for a `diary_comment`, and a chat takes its
  // title from the sender.
  const open = () => handleNotification(textOf(target.type), target.id, textOf(type), notification);
  return type === 'coach_instruction' ? (
    <Instruction notification={notification} onPress={open} />
  ) : (
    <News notification={notification} onPress={open} />
  );
}

function News({ notification, onPress }: Props & { onPress: () => void }) {
  const { sender, string, target, timestamp, new: isNew } = notification;
  // A sender without a name adds none to the row, whatever `displayName` would give for them. An
  // empty subject is left out in the same way.
  const [name, subject, when] = [
    sender.name && displayName(sender),
    textOf(target.string),
    timeText(timestamp, useNow()),
  ];
  // Rows about these kinds go without the arrow, but a tap still calls `onPress`.
  const leadsInFeed = ['streamitem', 'stream_comment', 'stream_pepp'].includes(target.type);
  return (
    <Touchable
      label={joinTexts([joinTexts([name, string, subject], ' '), when, isNew && strings('groups.unread')])}
      onPress={onPress}
      style={styles.row}
    >
      <Sender notification={notification} />
      <View style={styles.texts}>
        <Text style={styles.text}>
          {name ? <Text variant="h7">{`${name} `}</Text> : null}
          {textOf(string)}
          {subject ? <Text variant="h7">{` ${subject}`}</Text> : null}
        </Text>
        <Text variant="smallBody" color={brand.colors.light_text}>
          {when}
        </Text>
      </View>
      {leadsInFeed ? null : <Icon icon="disclosure_small" size={18} color={brand.colors.grey} />}
    </Touchable>
  );
}

/** A new instruction of a coach stands out as a card. */
function Instruction({ notification, onPress }: Props & { onPress: () => void }) {
  const { target, timestamp } = notification;
  const now = useNow();
  return (
    // The button is the control; the row only makes it easier to hit.
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.row, styles.instruction]}>
      <Sender notification={notification} />
      <View style={styles.texts}>
        <View style={styles.card}>
          <RemotePicture uri={target.header_url} style={styles.picture} />
          <ShadedTexts style={styles.caption}>
            <Text variant="h5" onPicture>
              {strings('home.notifications_instruction_from_coach', { program: textOf(target.string) })}
            </Text>
            <GradientButton text={strings('home.read_now')} colorPreset="primary" onPress={onPress} />
          </ShadedTexts>
        </View>
        <Text variant="smallBody" color={brand.colors.light_text}>
          {timeText(timestamp, now)}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The border of `dot` has the page's colour, which sets the dot apart from the avatar beneath it.
 * `overflow` on `card` clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  instruction: { alignItems: 'flex-start' },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: brand.colors.container_background,
    backgroundColor: brand.colors.error,
  },
  texts: { flex: 1, gap: 4 },
  text: { lineHeight: 20 },
  picture: { height: 112 },
  caption: { alignItems: 'flex-start', gap: 12, padding: 16 },
  card: {
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: brand.colors.dark_background,
  },
});

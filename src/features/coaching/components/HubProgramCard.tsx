/*
 * Draws a program as a picture with its name and coach on top, and opens the program's page on a
 * press. What is optional is worked out first, as a text or nothing, and then decides both what is
 * drawn and what the spoken label says. The start date stands below the picture and takes height
 * from it, as the card fills a given place.
 */
import { StyleSheet, View } from 'react-native';
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { toDay } from '@/lib/days';
import { joinTexts, textOf } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { NumberBadge } from '@/ui/feedback/NumberBadge';
import { Avatar } from '@/ui/images/Avatar';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { chipOf } from '../statuses';
import { CardStatus } from './CardStatus';

/**
 * Settled once, when the module loads. This edition shows no status chip and has a square badge.
 */
const isFendra = isWL(FENDRA);

/** One of the member's programs, on the overviews of their training. It fills its place. */
export function HubProgramCard({ program, isLarge }: { program: HubProgramItem; isLarge?: boolean }) {
  const { id, header_image, status, start_date, coach, new_chat_messages: unread } = program;
  const today = useToday();
  const name = textOf(program.name);
  const coachName = textOf(coach?.user.name);
  // Only a running program gets a chip, so `accepted` or `ended` shows none here.
  const shownStatus = status === 'active' && !isFendra ? status : undefined;
  // While an application is new, its date is a wish and not yet a fixed start.
  const startText = strings(status === 'new_application' ? 'desired' : 'starts');
  // Empty unless the start lies after today: a program that starts tomorrow has the line, one that
  // starts today doesn't. A missing date stops the check before `toDay` is called.
  const starts = start_date && toDay(start_date) > today ? `${startText}: ` : '';
  // The chip, the badge and the start line are spoken under the same conditions under which they
  // are drawn, so a change to one belongs in both places.
  const label = joinTexts([
    name,
    coachName,
    shownStatus && strings(chipOf(shownStatus).text),
    unread > 0 && `${strings('unread_messages')}: ${unread}`,
    starts && starts + start_date,
  ]);

  // The name may take two lines only on a small card without a start line, where the height allows
  // it.
  return (
    <Touchable
      label={label}
      pressedOpacity={0.8}
      onPress={() => ReactNavigationActions.active_program({ id })}
      style={styles.place}
    >
      <View style={styles.card}>
        <RemotePicture uri={header_image} style={isLarge ? picturePlace.aboveTexts : picturePlace.besideCorner} />
        <ShadedTexts beside={!isLarge} style={styles.texts}>
          <Text variant="h5" onPicture numberOfLines={isLarge || starts ? 1 : 2}>
            {name}
          </Text>
          <View style={styles.coach}>
            {coach ? <Avatar uri={coach.user.image} name={coachName} size={isLarge ? 24 : 20} /> : null}
            <Text variant="tabText" onPicture numberOfLines={1} style={styles.name}>
              {coachName}
            </Text>
          </View>
        </ShadedTexts>
        {shownStatus ? <CardStatus status={shownStatus} /> : null}
        {unread > 0 ? (
          <View style={styles.badge}>
            <NumberBadge number={unread} square={isFendra} />
          </View>
        ) : null}
      </View>
      {starts ? (
        <Text size={12} numberOfLines={1} style={styles.starts}>
          {starts}
          <Text variant="header" size={12}>
            {start_date}
          </Text>
        </Text>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  card: { ...brand.styles.pictureCard, flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  // A name of two lines stays clear of the badge.
  texts: { gap: 4, padding: 12, paddingBottom: 10 },
  coach: { minHeight: 20, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  badge: { position: 'absolute', top: 8, left: 8 },
  starts: { marginTop: 4 },
});

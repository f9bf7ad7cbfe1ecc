/*
 * Shows a company challenge in one of three shapes, which two flags choose: a plain list row, a
 * full width card, or a large card for a row of cards. Its texts depend on the challenge's status
 * and on today's date: a pending challenge says when it starts, and only an active one has a
 * counter. Whichever shape is drawn, a press leads to the challenge's details.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ChallengeEntry } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { PictureBadge } from '@/ui/images/PictureBadge';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { growthBeside, picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';
import { useToday } from '@/ui/useNow';
import { ChallengeListItem } from './ChallengeListItem';
import { infoText, topInfoText } from './companyTexts';

/** Of the badge and the room around it, with some to spare for wide letters. */
const BESIDE_BADGE = 80;

interface Props {
  challenge: ChallengeEntry;
  /** For a row of cards side by side. */
  isLarge?: boolean;
  /**
   * Decides the size even when isLarge is set as well. isLarge then still decides how picture and
   * texts are arranged.
   */
  isFullWidth?: boolean;
}

/** A company's challenge on its picture, or as a row of a list. */
export function CompanyChallengeCard({ challenge, isLarge, isFullWidth }: Props) {
  // Sizes a card that stands in a row: in a window 400 points wide it is 240 wide (0.6 of it) and
  // at least 135 high (9/16 of that).
  const { width } = useWindowDimensions();
  const textScale = useTextScale();
  const { id, title, badge, header } = challenge;
  const today = useToday();
  // An empty string means there is nothing to show. The counter is empty unless the challenge is
  // active, and info is empty when a challenge that is not pending has no participants.
  const [info, counter] = [infoText(challenge, today), topInfoText(challenge, today)];

  // Stays below the hooks, because React needs the same hooks to run in the same order on every
  // render, even if the flags change. The list row gets info but no counter.
  if (!isLarge && !isFullWidth) return <ChallengeListItem challenge={challenge} info={info} />;

  // Grows with the text size, so the badge with the counter keeps its room above the texts: a
  // scale of 1.5 gives 54 points.
  const counterRoom = counter ? { minHeight: 36 * textScale } : null;
  // In a row, all are as tall as the tallest.
  const size = isFullWidth ? styles.fullWidth : { flexGrow: 1, width: width * 0.6, minHeight: (width * 0.6 * 9) / 16 };
  return (
    <Touchable
      label={joinTexts([title, info, counter])}
      pressedOpacity={0.85}
      onPress={() => ReactNavigationActions.challengeDetails({ challengeId: id })}
      style={[styles.card, size]}
    >
      <RemotePicture uri={header} style={isLarge ? [picturePlace.aboveTexts, counterRoom] : picturePlace.besideTexts} />
      {counter && isLarge ? <PictureBadge text={counter} style={styles.counter} /> : null}
      <ShadedTexts beside={!isLarge} style={[styles.foot, !isLarge && styles.besideFoot]}>
        <RemotePicture uri={badge} fit="contain" style={styles.badge} />
        <View style={styles.texts}>
          <Text
            variant="h5"
            onPicture
            numberOfLines={2}
            maxFontSizeMultiplier={isLarge ? undefined : growthBeside(title, 'h5', BESIDE_BADGE)}
          >
            {title}
          </Text>
          <Text variant="tabText" onPicture numberOfLines={isLarge ? 2 : 3}>
            {info}
          </Text>
          {counter && !isLarge ? (
            <Text variant="tabText" onPicture numberOfLines={2}>
              {counter}
            </Text>
          ) : null}
        </View>
      </ShadedTexts>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.pictureCard, overflow: 'hidden' },
  // Of a title in two lines, so that its place is known before it has come.
  fullWidth: { minHeight: 90 },
  counter: { position: 'absolute', top: 10, right: 10 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  besideFoot: { paddingVertical: 8 },
  badge: { width: 40, height: 40, borderRadius: 20 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 2 },
});

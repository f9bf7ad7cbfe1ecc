/*
 * Draws the head of a challenge and its description. A challenge with a header picture gets its
 * title and status on that picture, and one without gets its badge with the status below. The
 * counter and status texts are worked out from the challenge and the current day. headerHeight is
 * exported so that others can reckon with the same height as the picture.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { PictureBadge } from '@/ui/images/PictureBadge';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { prose } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { dayCounter, statusLine } from '../../challengeTexts';

/** Of the picture and the texts at its foot. */
export const headerHeight = (windowWidth: number) => windowWidth / 1.45;

/** What a challenge is about, under its picture or its badge. */
export function Presentation({ challenge }: { challenge: ChallengeRecord }) {
  // Both may be missing. An empty header counts as none and leads to the badge, and an empty
  // description leaves no padded gap.
  const { header, description } = challenge;
  return (
    <View>
      {header ? <PictureHeader challenge={challenge} header={header} /> : <BadgeHeader challenge={challenge} />}
      {description ? (
        <Text align={header ? 'left' : 'center'} style={styles.description}>
          {description}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The height is a minimum: a window 390 points wide gives 390 / 1.45, about 269 points, and longer
 * texts push it further. The header comes in as a prop of its own because the caller has already
 * made sure that it is there.
 */
function PictureHeader({ challenge, header }: { challenge: ChallengeRecord; header: string }) {
  const today = useToday();
  const { width } = useWindowDimensions();
  // Both are taken for the same `today`, so they can be compared. The counter goes into the corner
  // when it says something other than the status line.
  const [counter, status] = [dayCounter(challenge, today), statusLine(challenge, today)];
  return (
    // It grows with a larger text.
    <View style={[styles.header, { minHeight: headerHeight(width) }]}>
      <RemotePicture uri={header} style={picturePlace.aboveTexts} />
      {/* Participants of most challenges read the same under the title. */}
      {counter && counter !== status ? <PictureBadge text={counter} style={styles.counter} /> : null}
      <ShadedTexts style={styles.row}>
        <RemotePicture uri={challenge.badge} style={[styles.badge, styles.round]} />
        <View style={styles.texts}>
          <Text role="heading" variant="h3" onPicture numberOfLines={2}>
            {challenge.title}
          </Text>
          {status ? (
            <Text onPicture numberOfLines={2}>
              {status}
            </Text>
          ) : null}
        </View>
      </ShadedTexts>
    </View>
  );
}

/**
 * The title is not drawn here, unlike on the picture. The badge is fitted whole into its square
 * and is cut to a circle if `round_badge` says so, while the picture header always cuts it.
 */
function BadgeHeader({ challenge }: { challenge: ChallengeRecord }) {
  const status = statusLine(challenge, useToday());
  return (
    <View style={styles.middle}>
      <RemotePicture
        uri={challenge.badge}
        fit="contain"
        style={[styles.badge, challenge.round_badge && styles.round]}
      />
      {status ? (
        <Text variant="h6" align="center" numberOfLines={2}>
          {status}
        </Text>
      ) : null}
    </View>
  );
}

const { dark_background } = brand.colors;

/**
 * The radius of `round` is half the side of `badge`, 30 of 60, which makes a circle. Change them
 * together.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: dark_background },
  counter: { position: 'absolute', top: 12, right: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  badge: { width: 60, height: 60 },
  round: { borderRadius: 30, overflow: 'hidden' },
  texts: { flex: 1, gap: 4 },
  middle: { alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingTop: 20 },
  description: { ...prose, padding: 16 },
});

/*
 * Sums up a company's journey on a card that opens the map when pressed. The title may carry the
 * week, JourneyProgress draws the bar, and the foot shows the stop where the current leg began.
 * The same facts are joined into one label for screen readers, so a change to what is shown
 * usually needs one there too.
 */
import { StyleSheet, View } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import type { ChallengeStats, Journey } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { percentText } from '@/i18n/unitTexts';
import { findUrlInTheText, joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { getCurrentPosition, getPositionLabel } from '../../journey';
import { JourneyProgress } from './JourneyProgress';

/**
 * The statistics give the week numbers and the journey gives the rest. The challenge is passed on
 * to the map page.
 */
interface Props {
  challenge: ChallengeRecord;
  stats: ChallengeStats;
  journey: Journey;
}

/** Where on its journey the company is. Opens the map. */
export function JourneyCard({ challenge, stats, journey }: Props) {
  // The leg's start is the stop already reached, not the one ahead.
  const { start_milestone: milestone } = journey.current_leg;
  // There may be no current week. Then `week` is undefined, no week text is made, and joinTexts is
  // given undefined in its place. In week 3 of 12 it is given the text made with x 3 and y 12.
  const week = stats.my_result.current_week?.week;
  const title = joinTexts(
    [strings('challenges.our_journey'), week && strings('workout.week_x_of_y', { x: week, y: stats.weeks })],
    ' • ',
  );
  // The label is made from the position within the journey, and serves both the card's label and
  // the line above the stop's name.
  const position = getPositionLabel(getCurrentPosition(journey), journey);
  return (
    <Card
      label={joinTexts([title, percentText(Math.round(journey.percent)), position, milestone.name])}
      onPress={() => ReactNavigationActions.challengeMapScene({ challenge })}
      style={styles.card}
    >
      <View style={styles.row}>
        <Text variant="h5" style={styles.fill}>
          {title}
        </Text>
        <Picture name="arrow_right" size={18} color={brand.colors.grey} />
      </View>
      <JourneyProgress journey={journey} />
      <View style={styles.row}>
        <RemotePicture uri={findUrlInTheText(milestone.description)} style={styles.picture} />
        <View style={styles.texts}>
          <Text variant="smallLabel" color={brand.colors.light_text}>
            {position}
          </Text>
          <Text variant="h5" maxFontSizeMultiplier={1.3}>
            {milestone.name}
          </Text>
          <Text variant="smallBody" color={brand.colors.linkText}>
            {strings('challenges.click_to_read_more')}
          </Text>
        </View>
      </View>
    </Card>
  );
}

/**
 * The picture takes 38% of the row and the texts the rest. Its grey ground shows where no picture
 * is drawn.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  picture: {
    width: '38%',
    height: 100,
    borderRadius: brand.pictureRadius,
    backgroundColor: brand.colors.grey_background,
  },
  texts: { flex: 1, gap: 6 },
});

/*
 * Asks the member to join a leaderboard or to decline, with its title and description above the
 * two buttons. It keeps no state: both answers go to the caller, which also says when a join is
 * under way and takes the card away.
 */
import { StyleSheet, View } from 'react-native';
import type { LeaderboardReply } from '@/api/gamification/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { shownDescription } from '../../missions';

interface Props {
  leaderboard: LeaderboardReply['data']['leaderboard'];
  /**
   * Shown on the join button alone; the other one stays as it is.
   */
  joining: boolean;
  onJoin: () => void;
  /**
   * Merely reports the refusal. LeaderboardScene remembers it until a choice from the menu or a
   * refresh.
   */
  onDismiss: () => void;
}

/** Invites the member to a leaderboard, over its places. */
export function OptInTeaser({ leaderboard, joining, onJoin, onDismiss }: Props) {
  return (
    <Card style={styles.card}>
      <Text role="heading" variant="h4" align="center">
        {strings('gamification.optin_leaderboard')}
      </Text>
      <Text variant="h7" align="center">
        {leaderboard.title}
      </Text>
      <Text align="center" color={brand.colors.light_text}>
        {shownDescription(leaderboard.description)}
      </Text>
      <View style={styles.buttons}>
        <GradientButton
          size="medium"
          colorPreset="secondary"
          text={strings('gamification.no_thanks')}
          style={styles.button}
          onPress={onDismiss}
        />
        <GradientButton
          size="medium"
          colorPreset="primary"
          text={strings('gamification.join')}
          loading={joining}
          style={styles.button}
          onPress={onJoin}
        />
      </View>
    </Card>
  );
}

/**
 * A row is 64 + 2 * 8 = 80 high, leaving out its hairline. The first medal begins at 8 and the
 * third ends at 2 * 80 + 8 + 64 = 232, which makes 224, so a change to the rows, or to the top of
 * 8 in LeaderboardScene, needs one here.
 */
const styles = StyleSheet.create({
  // From the top of the first medal to the foot of the third, so that none sticks out.
  card: { minHeight: 224, justifyContent: 'center', gap: 8, padding: 20 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1, minWidth: 0, paddingHorizontal: 8 },
});

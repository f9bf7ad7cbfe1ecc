/*
 * Draws a card for one title of the week, with the participant who holds it and, if there is one,
 * the team that does. The title picks the heading and picture from a table here, and the holders
 * from the week's winners. Both holders are drawn by the same row, which leads to the person's
 * profile or to the team's page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import type { ChallengeStats } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { TeamBadge } from '../toplists/TeamBadge';

/**
 * The keys are also the names under which a week's winners are stored, for participants and teams
 * alike, so a new title needs an entry in both places. The constant types let the texts and
 * pictures be checked as known names.
 */
const titles = {
  rocket: { text: 'challenges.week_rocket', picture: 'crewlift_rocket' },
  athlete: { text: 'challenges.week_athlete', picture: 'crewlift_medal' },
} as const;

interface Props {
  title: keyof typeof titles;
  /**
   * The winners of a single week, one entry of the list in the statistics.
   */
  winners: ChallengeStats['weekly_winners'][number];
  challenge: ChallengeRecord;
}

/** Who holds a title of the week, and their team. Nothing when nobody does. */
export function WinnerCard({ title, winners, challenge }: Props) {
  // Participant and team are looked up separately under the same title, so either can be missing
  // without the other.
  const winner = winners.participants[title];
  const team = winners.teams[title];
  // The participant decides whether there is a card: a team without one is not shown. Below this
  // line winner is known to exist, which the name and the avatar rely on.
  if (!winner) return null;
  const { id: userId, image } = winner;
  const name = displayName(winner);
  const { start, end } = brand.colors.gradients.bootcamp;
  const { text, picture } = titles[title];
  return (
    <LinearGradient colors={[start, end]} style={styles.card}>
      <View style={styles.heading}>
        <Text role="heading" variant="h2" size={24} color="white" style={styles.fill}>
          {strings(text)}
        </Text>
        <Picture name={picture} size={100} />
      </View>
      <Holder
        name={name}
        role={strings('challenges.participant')}
        picture={<Avatar uri={image} name={name} size={60} style={styles.ring} />}
        onPress={() => ReactNavigationActions.friend({ userId })}
      />
      {team ? (
        <>
          <View style={styles.line} />
          <Holder
            name={team.name}
            role={strings('challenges.team')}
            picture={<TeamBadge team={team} size={60} />}
            onPress={() => ReactNavigationActions.challengeTeamScene({ team, challenge })}
          />
        </>
      ) : null}
    </LinearGradient>
  );
}

interface HolderProps {
  name: string;
  role: string;
  /**
   * Handed in ready drawn, because a person has an avatar and a team has a badge.
   */
  picture: ReactNode;
  onPress: () => void;
}

/**
 * Knows nothing of people or teams, so both rows look and react alike. The label joins name and
 * role, as the row is a single touch target.
 */
function Holder({ name, role, picture, onPress }: HolderProps) {
  return (
    <Touchable label={joinTexts([name, role])} onPress={onPress} style={styles.holder}>
      {picture}
      <View style={styles.fill}>
        <Text variant="h5" color="white">
          {name}
        </Text>
        <Text color="white">{role}</Text>
      </View>
      <Picture name="arrow_right" size={18} color="white" />
    </Touchable>
  );
}

/**
 * fill takes the width left over, which pushes the heading's picture and the rows' arrows to the
 * right edge. The line is translucent, so the gradient shows through it.
 */
const styles = StyleSheet.create({
  card: { ...brand.styles.shadowedRoundedCard, gap: 12, padding: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  ring: { borderWidth: 2, borderColor: brand.colors.white },
  holder: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: '#FFFFFF66' },
});

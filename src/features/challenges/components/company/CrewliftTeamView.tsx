/*
 * Shows the member's team with its score and position, a list of its members that can be unfolded,
 * and how many of them reached this week's goal. Score and members come with the statistics, but
 * the team's position is looked up in the list of all teams, which is fetched by the challenge's
 * id. The only state kept here is whether the list is unfolded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import type { ChallengeStats, TeamMember } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { amountText, percentText } from '@/i18n/unitTexts';
import { clamp } from '@/lib/numbers';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { TextButton } from '@/ui/buttons/TextButton';
import { Avatar } from '@/ui/images/Avatar';
import { Card } from '@/ui/layout/Card';
import { LongRows } from '@/ui/lists/LongRows';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { Text } from '@/ui/text/Text';
import { openTeams } from '../../openTeams';
import { placeText } from '../../standings';
import { useTeams } from '../../useTeams';
import { Standing } from '../toplists/Standing';
import { TeamBadge } from '../toplists/TeamBadge';
import { GoalsReached } from './GoalsReached';
import { ValueColumn } from './ValueColumn';

/**
 * How many members the folded list shows. A team of exactly 4 is shown whole and without a button,
 * and the button comes with the fifth.
 */
const SHOWN = 4;

/**
 * The row mixes two spans of time: the value counts all weeks achieved, while star and percent are
 * about the current week. The percent is held between 0 and 100, so 130 is drawn as 100.
 */
function Member({ member }: { member: TeamMember }) {
  const { user_id: userId, image, position, achieved_weeks, current_week } = member;
  const name = displayName(member);
  return (
    <Standing
      badge={<Avatar uri={image} name={name} size={50} />}
      label={placeText(position, name)}
      value={amountText(achieved_weeks)}
      star={current_week.achieved ? 'star' : 'star_inactive'}
      percent={clamp(current_week.percent, 0, 100)}
      onPress={() => ReactNavigationActions.friend({ userId })}
    />
  );
}

interface Props {
  challenge: ChallengeRecord;
  /**
   * The caller has to check that there is a team, as the statistics may come without one.
   */
  myTeam: NonNullable<ChallengeStats['my_team']>;
}

/** The member's team, and how its members do this week. */
export function CrewliftTeamView({ challenge, myTeam }: Props) {
  const { team, toplist, achieved_weeks } = myTeam;
  const teams = useTeams(challenge.id);
  // Teams are matched by name, and the first match counts. While the list holds no team of that
  // name the position is undefined, which is passed on as null below.
  const position = teams.find(({ name }) => name === team.name)?.position;
  // Folded at first, and again whenever the card is mounted anew. The count in the foot does not
  // depend on it, since it goes through the whole toplist and not just the rows on show.
  const [showsAll, setShowsAll] = useState(false);
  const animate = useLayoutAnimation();

  return (
    <Card padded={false} style={styles.card}>
      <View style={styles.row}>
        <TeamBadge team={team} />
        <View style={styles.names}>
          <Text variant="h5">{strings('challenges.my_team')}</Text>
          <Text>{team.name}</Text>
        </View>
      </View>
      <View style={styles.row}>
        <ValueColumn label={strings('challenges.teamscore')} value={percentText(Math.round(achieved_weeks))} star />
        <ValueColumn
          label={strings('challenges.position')}
          value={amountText(position || null)}
          onPress={() => openTeams(challenge)}
        />
      </View>
      <View>
        <LongRows
          items={showsAll ? toplist : toplist.slice(0, SHOWN)}
          renderRow={(member) => <Member key={member.user_id} member={member} />}
        />
        {toplist.length > SHOWN ? (
          <TextButton
            text={strings(showsAll ? 'home.active_program.show_less' : 'home.show_all')}
            color={brand.colors.linkText}
            showArrow={false}
            onPress={() => {
              // Has to come before the state changes, so that the rows that come or go are part of
              // the animated layout.
              animate(300);
              setShowsAll(!showsAll);
            }}
          />
        ) : null}
      </View>
      <View style={styles.foot}>
        <GoalsReached
          text={strings('challenges.team_completed_weekly_goals')}
          count={strings('notations.x_of_y', {
            x: toplist.filter(({ current_week }) => current_week.achieved).length,
            y: team.participants,
          })}
        />
      </View>
    </Card>
  );
}

/**
 * The card itself has no padding at its sides, so the members' rows can use its full width. The
 * other parts bring their own 16 points.
 */
const styles = StyleSheet.create({
  card: { gap: 16, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  names: { flex: 1, gap: 2 },
  foot: { gap: 16, paddingHorizontal: 16 },
});

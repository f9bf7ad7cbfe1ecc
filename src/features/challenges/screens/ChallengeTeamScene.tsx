/*
 * Shows one team's card above its members. The team and challenge in the route serve as a first
 * picture, and the store's newer records take their place where they exist. Three sources work
 * together: the challenge record tells who leads, useRows pages through the members, and useTeams
 * supplies the team's current figures. The card is the list's header, so it scrolls away with the
 * rows.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText, countText, percentText } from '@/i18n/unitTexts';
import type { ScreenProps } from '@/navigation/types';
import { refreshChallenge } from '@/store/challenges/actions';
import { challengeResult, rowsOf } from '@/store/challenges/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { ValueColumn } from '../components/company/ValueColumn';
import { ChallengeUserView } from '../components/toplists/rows';
import { TeamBadge } from '../components/toplists/TeamBadge';
import { openTeams } from '../openTeams';
import { useRows } from '../useRows';
import { useTeams } from '../useTeams';

/** A team's score, place and members. */
export function ChallengeTeamScene({ route }: ScreenProps<'challengeTeamScene'>) {
  const { team } = route.params;
  const { id } = route.params.challenge;
  const dispatch = useAppDispatch();
  // The store comes first, since the refresh below lands there. The route's copy fills in while
  // the store has none, so the rows always have a challenge to draw with.
  const challenge = useAppSelector(({ challenges }) => challenges.challenges[id]) ?? route.params.challenge;
  // Its first participants are part of it, and tell who leads.
  useReturn(() => dispatch(refreshChallenge(id)));
  // The rows are kept under the challenge and the team together, apart from the results of the
  // whole challenge. The offset is where the next part of the list begins, and the same team id
  // must go into both calls, or the rows loaded would not be those shown.
  const members = useRows(rowsOf.results(id, team.id), (offset) => challengeResult(id, offset, team.id));
  const teams = useTeams(id);
  // Later values win: if the route says 40 and the loaded row says 55, the card shows 55. When the
  // team is not among the loaded rows, find gives undefined, which spreads to nothing, and the
  // route's values stay.
  const { participants, value, position } = { ...team, ...teams.find((row) => row.id === team.id) };
  // The leader is the first in the results of the whole challenge, not of this team, and counts as
  // 0 when there are none. A score of 0 is shown, as only an undefined one is left out, and 61.6
  // is rounded to 62 first. A position of 0 hides its column.
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('challenges.team')} />
      <List
        {...members}
        keyExtractor={({ user }) => String(user.id)}
        renderItem={({ item }) => (
          <ChallengeUserView result={item} challenge={challenge} leaderValue={challenge.results.data[0]?.value ?? 0} />
        )}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <Card style={styles.card}>
            <View style={styles.row}>
              <TeamBadge team={team} />
              <View style={styles.names}>
                <Text role="heading" variant="h4">
                  {team.name}
                </Text>
                {participants === undefined ? null : (
                  <Text color={brand.colors.light_text}>{countText('challenges.x_members', participants)}</Text>
                )}
              </View>
            </View>
            <View style={styles.row}>
              {value === undefined ? null : (
                <ValueColumn label={strings('challenges.teamscore')} value={percentText(Math.round(value))} star />
              )}
              {position ? (
                <ValueColumn
                  label={strings('challenges.position')}
                  value={amountText(position)}
                  onPress={() => openTeams(challenge)}
                />
              ) : null}
            </View>
          </Card>
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, margin: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
});

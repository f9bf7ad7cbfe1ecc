/*
 * Draws up to three cards on one refreshable page, with the best teams, participants and divisions
 * of a challenge. Teams and divisions are selected from the store by the challenge's id, while
 * participants come from `results` of the challenge passed in. `useLoad` dispatches the three list
 * actions, and `refresh` reloads the challenge beside them, both on a pull and through
 * `useReturn`. Each card hands its type, title and challenge on to the route that shows the whole
 * toplist.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { refreshChallenge } from '@/store/challenges/actions';
import { challengeResult, challengeSections, challengeTeams, rowsOf, selectRows } from '@/store/challenges/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Card } from '@/ui/layout/Card';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { ChallengeSectionView, ChallengeTeamView, ChallengeUserView } from './rows';

/**
 * The most rows that a card shows; a shorter list shows what it has.
 */
const SHOWN = 4;
/**
 * Shared by the rows of all three cards. Only `ChallengeTeamView` acts on `starIcon`; a
 * participant's star depends on their result, and divisions have none.
 */
const look = { starIcon: true, line: true };

/** How a company challenge stands: the first teams, participants and divisions. */
export function ChallengeLeaderboardView({ challenge }: { challenge: ChallengeRecord }) {
  const { id, results } = challenge;
  const dispatch = useAppDispatch();
  const teams = useAppSelector(selectRows(rowsOf.teams(id))).rows;
  const sections = useAppSelector(selectRows(rowsOf.sections(id))).rows;
  const { loading, failed, onRefresh } = useLoad(async () => {
    // The requests don't depend on each other, so they run side by side and the load takes as long
    // as the slowest.
    const answers = await Promise.all([
      dispatch(challengeSections(id)),
      dispatch(challengeTeams(id)),
      dispatch(challengeResult(id)),
    ]);
    // One falsy answer makes the whole load's result false: true, false, true gives false. The
    // retry at the foot of the page is therefore for all three lists together.
    return answers.every(Boolean);
  }, id);

  // The first participants are part of the challenge.
  const refresh = () => Promise.all([dispatch(refreshChallenge(id)), onRefresh()]);
  // What the member has logged meanwhile counts for their team, too.
  useReturn(refresh);

  // Leaders are read from the full lists before the cut to four rows, and a leader that isn't
  // there counts as 0.
  return (
    <RefreshableScrollView onRefresh={refresh} style={styles.page} contentContainerStyle={styles.content}>
      <Toplist type="teams" title={strings('challenges.teams_tab')} challenge={challenge}>
        {teams.slice(0, SHOWN).map((team) => (
          <ChallengeTeamView {...look} key={team.id} result={team} challenge={challenge} />
        ))}
      </Toplist>
      <Toplist type="individual" title={strings('challenges.participants_tab')} challenge={challenge}>
        {results.data.slice(0, SHOWN).map((result) => (
          <ChallengeUserView
            {...look}
            key={result.user.id}
            result={result}
            challenge={challenge}
            leaderValue={results.data[0]?.value ?? 0}
          />
        ))}
      </Toplist>
      <Toplist type="sections" title={strings('challenges.sections_tab')} challenge={challenge}>
        {sections.slice(0, SHOWN).map((section) => (
          <ChallengeSectionView
            {...look}
            key={section.id}
            result={section}
            challenge={challenge}
            leaderValue={sections[0]?.value ?? 0}
          />
        ))}
      </Toplist>
      {loading ? <LoadingState compact /> : null}
      {failed ? <FailedState compact onRetry={onRefresh} /> : null}
    </RefreshableScrollView>
  );
}

interface ToplistProps {
  type: 'teams' | 'individual' | 'sections';
  title: string;
  challenge: ChallengeRecord;
  /**
   * The single expression between the tags arrives as the mapped array itself, so its length is
   * the number of rows. A second child beside it would nest that array, and the length would be 2
   * even without rows, leaving an empty card with a heading.
   */
  children: ReactNode[];
}

/** The head of a toplist, and the way to all of it. Nothing without rows. */
function Toplist({ type, title, challenge, children }: ToplistProps) {
  if (children.length === 0) return null;
  return (
    <Card padded={false} style={styles.card}>
      <View style={styles.heading}>
        <Text role="heading" variant="header">
          {title}
        </Text>
        <Text variant="smallBody" color={brand.colors.light_text}>
          {strings('campaign_challenge.leaderboard_subtitle')}
        </Text>
      </View>
      {children}
      <OutlineButton
        text={strings('home.show_all')}
        color={brand.colors.primary}
        size="medium"
        onPress={() => ReactNavigationActions.challengeToplist({ type, title, challenge })}
        style={styles.button}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: brand.colors.page_background },
  content: { gap: 12, padding: 16 },
  card: { paddingVertical: 16 },
  heading: { gap: 4, paddingHorizontal: 16, paddingBottom: 4 },
  button: { alignSelf: 'center', marginTop: 16 },
});

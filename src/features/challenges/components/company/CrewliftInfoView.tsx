/*
 * Puts together what a participant sees of a company challenge, either as a page of its own or as
 * a part of another. Both ways draw the same stack of cards, and the page adds a header, an end
 * notice and a countdown around it. Each card depends on what the record holds, so a challenge
 * without statistics, winners or a program simply shows fewer cards.
 */
import { StyleSheet, View } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import { EndNotice } from '@/features/common/components/EndNotice';
import { strings } from '@/i18n/strings';
import { FadingHeaderPage } from '@/ui/headers/FadingHeaderPage';
import { useNow } from '@/ui/useNow';
import { timeUntil } from '../../countdown';
import { JourneyCard } from '../journey/JourneyCard';
import { CountdownCard } from './CountdownCard';
import { CrewliftStatisticsView } from './CrewliftStatisticsView';
import { CrewliftTeamView } from './CrewliftTeamView';
import { LinkedProgram, type ProgramView } from './LinkedProgram';
import { WinnerCard } from './WinnerCard';

interface Props {
  challenge: ChallengeRecord;
  /** Whether it is the challenge's own page, which scrolls under a header, and not a part of another. */
  primary: boolean;
  /** Draws the coaching program that goes with the challenge. Without it there is none. */
  programView?: ProgramView;
  /**
   * Used only by the challenge's own page, whose scrolling view it is handed to.
   */
  onRefresh?: () => unknown;
}

/** What a participant sees of a company challenge. */
export function CrewliftInfoView({ primary, onRefresh, ...props }: Props) {
  const { title, header, status, period } = props.challenge;
  // Worked out even when the page is not primary, since useNow is a hook and has to run before the
  // early return below.
  const left = timeUntil(period.start_date, useNow());
  if (!primary) return <Cards {...props} />;
  return (
    <FadingHeaderPage title={title} picture={header} onRefresh={onRefresh}>
      {status === 'ended' ? (
        <EndNotice date={period.end_date} text={strings('challenges.challenge_has_ended')} />
      ) : null}
      {left ? <CountdownCard left={left} /> : null}
      <Cards {...props} />
    </FadingHeaderPage>
  );
}

/**
 * The team card needs more than one team and a challenge that shows its participants. The program
 * needs both a product in the record and a view to draw it with.
 */
function Cards({ challenge, programView }: Pick<Props, 'challenge' | 'programView'>) {
  const { participant_info, team_count, show_participants, coachproduct } = challenge;
  const { stats } = participant_info;
  // Only the first entry of the list is shown. Without statistics, or with an empty list, winners
  // is undefined and both winner cards drop out.
  const [winners] = stats?.weekly_winners ?? [];
  return (
    <View style={styles.cards}>
      {stats ? (
        <>
          {stats.map ? <JourneyCard challenge={challenge} stats={stats} journey={stats.map} /> : null}
          <CrewliftStatisticsView challenge={challenge} stats={stats} graphHeight={100} />
          {stats.my_team && team_count > 1 && show_participants ? (
            <CrewliftTeamView challenge={challenge} myTeam={stats.my_team} />
          ) : null}
        </>
      ) : null}
      {winners ? (
        <>
          <WinnerCard title="rocket" winners={winners} challenge={challenge} />
          <WinnerCard title="athlete" winners={winners} challenge={challenge} />
        </>
      ) : null}
      {coachproduct && programView ? (
        <LinkedProgram challenge={challenge} id={coachproduct.id} View={programView} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
});

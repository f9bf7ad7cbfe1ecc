/*
 * Lays out a coaching program in one of two forms. As a part of a challenge's page it is a plain
 * column of cards, which leaves scrolling, notices and payment to others. As its own page it adds
 * a header with the picture, the notices, the payment and the program's challenge. Both forms
 * share `ProgramCards` and `ScheduleCard`, so a change to these shows in both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { ChallengeInfoView } from '@/features/challenges/components/detail/ChallengeInfoView';
import { EndNotice } from '@/features/common/components/EndNotice';
import { strings } from '@/i18n/strings';
import { countText } from '@/i18n/unitTexts';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { FadingHeaderPage } from '@/ui/headers/FadingHeaderPage';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { CoachCard } from './CoachCard';
import { CoachProductInstruction } from './CoachProductInstruction';
import { CoachProductPaymentInfo } from './home/CoachProductPaymentInfo';
import { PayButton } from './PayButton';
import { ScheduleCard } from './ScheduleCard';

interface Props {
  program: ActiveProgramRecord;
  /** Whether it is the program's own page, and not a part of its challenge's. */
  primary?: boolean;
  /** The program's own, for its own page. */
  challenge?: ChallengeRecord;
  /** How many times the challenge has been brought up to date. */
  version?: number;
  /** In the challenge's place until it has come. */
  challengeStandIn?: ReactNode;
}

/** A coaching program: its coach, what the coach says, the plan and what comes with it. */
export function IntegratedCoachProductScene({ program, primary, challenge, version, challengeStandIn }: Props) {
  // The heading names the coach, so it goes when there is none. The schedule stays.
  if (!primary) {
    return (
      <View style={styles.cards}>
        {program.coach ? (
          <Text role="heading" variant="h4">
            {strings('challenges.from_coach')}
          </Text>
        ) : null}
        <ProgramCards program={program} />
        <ScheduleCard program={program} title="challenge_tasks" />
      </View>
    );
  }
  // An accepted application still waits for its payment. This alone brings the payment card and
  // the room at the page's end, while the button also needs a link to open.
  const isUnpaid = program.status === 'accepted';
  return (
    <View style={styles.page}>
      <FadingHeaderPage title={program.product} picture={program.header_image}>
        <Notice program={program} />
        {isUnpaid ? (
          <Card padded={false} style={styles.payment}>
            <CoachProductPaymentInfo />
          </Card>
        ) : null}
        <ProgramCards program={program} />
        <ScheduleCard program={program} title="workout_schedule" />
        {challenge ? <ChallengeInfoView challenge={challenge} version={version} secondary /> : null}
        {program.challenge && !challenge ? challengeStandIn : null}
        {isUnpaid ? <View style={styles.belowButton} /> : null}
      </FadingHeaderPage>
      {isUnpaid && program.payment_link ? <PayButton program={program} /> : null}
    </View>
  );
}

/**
 * Without a coach the instructions are left out too, since their card is headed by the coach.
 */
function ProgramCards({ program: { coach, coach_chat, instructions = [] } }: Pick<Props, 'program'>) {
  // Takes the first entry as the latest, which relies on the list coming newest first. An empty or
  // missing list gives `undefined`, and no card.
  const [latest] = instructions;
  if (!coach) return null;
  return (
    <>
      <CoachCard coach={coach} hasChat={coach_chat} />
      {latest ? (
        <CoachProductInstruction
          title={strings('home.active_program.latest_instruction')}
          coach={coach}
          instruction={latest}
          showShowAll
          onPressShow={() => ReactNavigationActions.active_program_instructions({ instructions, coach })}
        />
      ) : null}
    </>
  );
}

/** That the program is over, or how long it is until it starts. */
function Notice({ program: { status, end_date, days_to_start } }: Pick<Props, 'program'>) {
  // The two notices don't depend on each other. With 0 days left, or no number at all, the
  // countdown is gone.
  return (
    <>
      {status === 'ended' ? <EndNotice date={end_date} text={strings('challenges.coaching_has_ended')} /> : null}
      {days_to_start ? (
        <Card style={styles.notice}>
          <Text variant="h7" align="center" style={styles.capitals}>
            {strings('home.active_program.starts_in')}
          </Text>
          <Text variant="h1" align="center" style={styles.days}>
            {countText('coaching.x_days', days_to_start)}
          </Text>
        </Card>
      ) : null}
    </>
  );
}

/**
 * `belowButton` is the room kept free under the cards for the floating button, so the two heights
 * go together.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  payment: { paddingVertical: 16 },
  belowButton: { height: 40 },
  cards: { gap: 12 },
  notice: { gap: 0 },
  capitals: { textTransform: 'uppercase' },
  days: { fontSize: 40, lineHeight: 56 },
});

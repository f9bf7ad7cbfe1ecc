/*
 * Turns participants, teams and divisions into rows of a toplist. Each view works out the texts,
 * the star and the length of the bar from its record, and leaves the drawing to `Standing`. What
 * differs is the measure of the bar: the leader's value, a weekly goal, or 100 for percentages. A
 * press opens a profile, a team or the teams of a division.
 */
import type { ChallengeRecord, ChallengeResultRow, ChallengeTeamRow } from '@/api/challenges/records';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { amountText, numberText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Avatar } from '@/ui/images/Avatar';
import { openTeams } from '../../openTeams';
import { isAchieved, isSingleGoal, placeText, resultText, shareOf } from '../../standings';
import { Standing, type StandingLook } from './Standing';
import { TeamBadge } from './TeamBadge';

export interface RowLook extends StandingLook {
  /** Whether teams have a star. */
  starIcon?: boolean;
}

/**
 * `Row` is the kind of record, so that participants and teams can share these props.
 */
interface Props<Row> extends RowLook {
  result: Row;
  challenge: ChallengeRecord;
  /** What the first row of the toplist has reached. */
  leaderValue: ChallengeResultRow['value'];
}

const openProfile = ({ user }: ChallengeResultRow) => ReactNavigationActions.friend({ userId: user.id });

/** A participant. */
export function ChallengeUserView({ result, challenge, leaderValue, ...look }: Props<ChallengeResultRow>) {
  const { user, value } = result;
  const name = displayName(user);
  // The star goes to whoever equals the leader's value, so participants who tie for first all have
  // it. A single goal is either reached or not, which leaves the bar at 100 or 0; otherwise 3
  // against a leader's 4 fills 75.
  return (
    <Standing
      {...look}
      badge={<Avatar uri={user.image} name={name} size={50} />}
      label={placeText(result.position, `${numberText(result.position)}. ${name}`)}
      value={resultText(result, challenge)}
      star={challenge.type === 'company_challenge' ? starFor(value === leaderValue) : undefined}
      percent={isSingleGoal(challenge) ? (isAchieved(value) ? 100 : 0) : shareOf(value, leaderValue)}
      onPress={() => openProfile(result)}
    />
  );
}

const starFor = (isReached: boolean) => (isReached ? 'star' : 'star_inactive');

/** A participant of a company challenge, with how far they have come this week. */
export function CrewliftUserView({ result, challenge }: Pick<Props<ChallengeResultRow>, 'result' | 'challenge'>) {
  const { user, current_week_result } = result;
  const name = displayName(user);
  // The member's stats may be absent, and then the goal is 0 and the unit undefined. The goal
  // comes from the member's own participation but measures each participant's week: 15 of a goal
  // of 20 fills 75 and keeps the star inactive, and 20 turns it active.
  const { weekly_goal: goal = 0, result_unit: unit } = challenge.participant_info.stats ?? {};
  return (
    <Standing
      badge={<Avatar uri={user.image} name={name} size={50} />}
      label={placeText(result.position, `#${numberText(result.position)} ${name}`)}
      value={resultText(result, challenge)}
      star={challenge.type === 'company_challenge' ? starFor(current_week_result >= goal) : undefined}
      caption={joinTexts([strings('campaign_challenge.this_week_title'), amountText(current_week_result, unit)], ': ')}
      percent={shareOf(current_week_result, goal)}
      onPress={() => openProfile(result)}
    />
  );
}

/** A team, whose score is a percentage. */
export function ChallengeTeamView({ result, challenge, ...look }: Omit<Props<ChallengeTeamRow>, 'leaderValue'>) {
  // The bar is measured against 100 and not against the leader, so even the first team's bar can
  // be short. Only the text is rounded: 74.6 reads as 75, while the bar gets 74.6.
  const { value, unit, position, name } = result;
  return (
    <Standing
      {...look}
      badge={<TeamBadge team={result} />}
      label={placeText(position, `${numberText(position)}. ${name}`)}
      value={amountText(Math.round(value), unit)}
      star={look.starIcon ? 'star' : undefined}
      percent={shareOf(value, 100)}
      onPress={() => ReactNavigationActions.challengeTeamScene({ team: result, challenge })}
    />
  );
}

/** A division, which opens its teams. */
export function ChallengeSectionView({ result, challenge, leaderValue, ...look }: Props<ChallengeTeamRow>) {
  // Divisions may be scored in percent or in another unit. With "%", 30 fills 30 of the bar
  // whatever the leader has; with any other unit, 30 against a leader's 40 fills 75.
  const { id, value, unit, position, name } = result;
  return (
    <Standing
      {...look}
      badge={<TeamBadge team={result} />}
      label={placeText(position, `${numberText(position)}. ${name}`)}
      value={amountText(value, unit)}
      percent={shareOf(value, unit === '%' ? 100 : leaderValue)}
      onPress={() => openTeams(challenge, id)}
    />
  );
}

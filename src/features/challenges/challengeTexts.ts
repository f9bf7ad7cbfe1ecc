import type { ChallengeRecord } from '@/api/challenges/records';
import { dayOfPeriodText, dayText, startsText } from '@/i18n/periods';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';

/** "4 of 28 days", while it runs for everyone or for the member. */
export const dayCounter = ({ status, period, participant_info }: ChallengeRecord, now: Day): string =>
  status === 'active' || participant_info.status === 'active' ? dayOfPeriodText(period, now) : '';

/** How it stands for one who takes part. */
export function statusLine({ status, period, participant_info }: ChallengeRecord, now: Day): string {
  if (!participant_info.participating) return '';
  switch (status) {
    case 'pending':
      return startsText(period.start_date, now);
    case 'active':
      return period.type === 'ongoing' ? dayText(period.start_date, now) : dayOfPeriodText(period, now);
    case 'ended':
      return strings('challenges.challenge_ended');
    case 'achieved':
    case 'completed':
      return strings('challenges.goal_achieved');
    case 'failed':
      return strings('challenges.goal_not_achieved');
    default:
      return '';
  }
}

/** The rule that explains the choice of activities. Only a longer list has one. */
export const choiceRule = ({ rules }: ChallengeRecord): string => (rules.length > 3 ? (rules[2] ?? '') : '');

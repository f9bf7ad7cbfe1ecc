import type { ChallengeEntry } from '@/api/challenges/records';
import { dayOfPeriodText, startsText } from '@/i18n/periods';
import { strings } from '@/i18n/strings';

/** The member's place, which is the last until there is one, or when it starts. */
export function infoText({ status, period, result, participants }: ChallengeEntry): string {
  if (status === 'pending') return startsText(period.start_date);
  if (!participants) return '';
  const position = result?.position || participants;
  return `${strings('challenges.your_position')}: ${position} ${strings('challenges.of')} ${participants}`;
}

/** How far a running challenge has come. */
export const topInfoText = ({ status, period }: ChallengeEntry): string =>
  status === 'active' ? dayOfPeriodText(period) : '';

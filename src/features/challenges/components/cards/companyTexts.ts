import type { ChallengeEntry } from '@/api/challenges/records';
import { dayOfPeriodText, startsText } from '@/i18n/periods';
import { strings } from '@/i18n/strings';
import { numberText } from '@/i18n/unitTexts';
import type { Day } from '@/lib/days';

/** The member's place, which is the last until there is one, or when it starts. */
export function infoText({ status, period, result, participants }: ChallengeEntry, now: Day): string {
  if (status === 'pending') return startsText(period.start_date, now);
  if (!participants) return '';
  const position = result?.position || participants;
  const place = [numberText(position), strings('challenges.of'), numberText(participants)].join('\u00a0');
  return `${strings('challenges.your_position')}: ${place}`;
}

/** How far a running challenge has come. */
export const topInfoText = ({ status, period }: ChallengeEntry, now: Day): string =>
  status === 'active' ? dayOfPeriodText(period, now) : '';

import type { ChallengeRecord, ChallengeResultRow } from '@/api/challenges/records';
import { strings } from '@/i18n/strings';
import { amountText, thousandsText } from '@/i18n/unitTexts';
import { clamp, numberOf, roundTo } from '@/lib/numbers';

type Value = ChallengeResultRow['value'];

/** A part of a whole in per cent, as far as a bar can show it. A goal of nothing is reached with the first step. */
export function shareOf(part: Value, whole: Value): number {
  const [amount = 0, all = 0] = [numberOf(part), numberOf(whole)];
  if (all <= 0) return amount > 0 ? 100 : 0;
  return clamp((100 * amount) / all, 0, 100);
}

/** How much of a goal is left. Rounded, for 10 less 7.1 is 2.9000000000000004. */
export const leftOf = (goal: number, result: number): number => roundTo(Math.max(0, goal - result), 2);

/** What a row says of its place. The service has none while it works the toplist out. */
export const placeText = (position: number | undefined, text: string): string =>
  position ? text : strings('campaign_challenge.updating');

type Kind = Pick<ChallengeRecord, 'type' | 'textgoal_type'>;

/** Whether the challenge is to do something once, such as to swim across a lake. */
export const isSingleGoal = ({ type, textgoal_type }: Kind): boolean =>
  type === 'textgoal' && textgoal_type === 'single';

/** Whether a participant has done it, which the service writes as a text. */
export const isAchieved = (value: Value): boolean => value !== 'false';

/** What a participant has reached. In a company challenge these are weeks, and their unit is the star beside them. */
export function resultText({ value, unit }: Pick<ChallengeResultRow, 'value' | 'unit'>, challenge: Kind): string {
  if (!isSingleGoal(challenge)) return amountText(value, challenge.type === 'company_challenge' ? '' : unit);
  return isAchieved(value) ? unit : strings('challenges.not_achieved', { unit: unit.toLowerCase() });
}

/** As it fits above the bar of a week. */
export const shortResult = (result: number): string => (result < 10_000 ? amountText(result) : thousandsText(result));

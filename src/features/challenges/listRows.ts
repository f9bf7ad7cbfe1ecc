import type { ChallengeEntry } from '@/api/challenges/records';

/** Stands in a list where it invites the member to create a challenge. */
export const TEASER = 'teaser';

export type ListedRow = ChallengeEntry | typeof TEASER;

export const isCompany = ({ type }: ChallengeEntry): boolean => type === 'company_challenge';

/**
 * Challenges with the invitation after the third, or after the last of fewer. Those of companies have a place of their
 * own, but count.
 */
export function withTeaser(challenges: readonly ChallengeEntry[]): ListedRow[] {
  const others = (some: readonly ChallengeEntry[]) => some.filter((challenge) => !isCompany(challenge));
  if (challenges.length === 0) return [];
  return [...others(challenges.slice(0, 3)), TEASER, ...others(challenges.slice(3))];
}

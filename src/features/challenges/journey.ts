/*
 * Finds a company's index among a journey's milestones and puts that index into words. Index 0 is
 * the start and the last index the destination.
 */
import type { Journey } from '@/api/challenges/statsRecords';
import { strings } from '@/i18n/strings';

/** The place among the milestones of the one that the company has last reached. */
export function getCurrentPosition({ current_leg: leg, milestones }: Journey): number {
  const { id } = leg.percent < 100 ? leg.start_milestone : leg.end_milestone;
  // An id that isn't among the milestones gives -1, which is raised to 0, the start.
  return Math.max(
    0,
    milestones.findLastIndex((milestone) => milestone.id === id),
  );
}

export function getPositionLabel(position: number, { milestones }: Journey): string {
  // The start isn't counted as a milestone to complete, so four milestones read as "1 / 3" at
  // index 1.
  const last = milestones.length - 1;
  if (position === 0) return strings('challenges.start');
  if (position === last) return strings('challenges.destination_reached');
  return `${strings('challenges.completed_milestone')} ${position} / ${last}`;
}

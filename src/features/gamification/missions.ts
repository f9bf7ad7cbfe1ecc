import type { MissionObjectiveRecord, MissionPathRecord, MissionRecord } from '@/api/gamification/missions';

export type MissionFilter = 'ongoing' | 'available' | 'other' | 'completed';

/** The mission that stands for the whole path on every screen. Joining comes before it, as a mission of its own. */
export const contentMission = ({ missions: { items } }: MissionPathRecord): MissionRecord | undefined =>
  items[1] ?? items[0];

const progressOf = ({ userState }: MissionObjectiveRecord): number => userState?.progress ?? 0;

export const isReached = (objective: MissionObjectiveRecord): boolean =>
  !!objective.userState && progressOf(objective) >= objective.amount;

/** How many of the mission's objectives are reached. */
export function missionProgress(mission: MissionRecord | undefined) {
  const objectives = mission?.objectives.items ?? [];
  return { progress: objectives.filter(isReached).length, total: objectives.length };
}

export function filterOf(path: MissionPathRecord): MissionFilter {
  const [joining, content] = path.missions.items;
  if (path.userState?.completedAt) return 'completed';
  if (!content) return 'other';
  const [optIn] = joining?.objectives.items ?? [];
  // Joining that was repeated after a lost answer counts more than once.
  return optIn && progressOf(optIn) >= 1 ? 'ongoing' : 'available';
}

export const missionsIn = (filter: MissionFilter, paths: readonly MissionPathRecord[]) =>
  paths.filter((path) => filterOf(path) === filter);

/** What the platform writes where it lacks a translation. */
const UNTRANSLATED = 'MISSING_TRANSLATION';

export const shownDescription = (description: string | null | undefined): string | undefined =>
  description && description !== UNTRANSLATED ? description : undefined;

import { listOf, maybe, number, type Shape } from '../shape';
import type { AchievementTier } from './records';

/** The mission that a member is on, as a live event tells of it. */
export interface LiveMission {
  icon: string | null;
  title: string;
  description: string;
}

interface LiveObjective {
  title: string;
  amount: number;
  userState: { progress: number };
  /** Objectives that belong to joining a challenge carry `opt_in`. */
  customFields?: { opt_in?: boolean } | null;
}

interface LiveStreak {
  id: string;
  title: string;
  icon: string | null;
  amount: number;
  contextRule: { unit: string };
  userState: { streak: number };
}

interface LiveEvents {
  /** "achievement_tier_completed" names the tier, counted from 1. */
  achievement_update: { updates: { type: string; tier?: number }[]; state: { tiers: AchievementTier[] } };
  /** "mission_completed" comes with the mission, "mission_objective_progressed" with the objective. */
  mission_update: {
    updates: { type: string; mission?: { missionNumber: number }; objective?: LiveObjective }[];
    state: { currentMission: LiveMission };
  };
  progression_update: { updates: { points: number }[] };
  /** "streak_iteration_completed" tells that another day or week is done. */
  streak_update: { updates: { type: string }[]; state: LiveStreak };
}

type EventType = keyof LiveEvents;

/** What the gamification platform sends over its socket as soon as it happens. */
export type ZezoLiveEvent = { [Type in EventType]: { type: Type } & LiveEvents[Type] }[EventType];

export const liveEventShapes: { [Type in EventType]: Shape<LiveEvents[Type]> } = {
  achievement_update: {
    updates: listOf({ type: 'text', tier: maybe(number) }),
    // Each tier keeps its place, by which it is found.
    state: maybe(
      { tiers: listOf(maybe({ title: 'text', rewards: maybe(listOf({ amount: number }), []) })) },
      { tiers: [] },
    ),
  },
  mission_update: {
    updates: listOf({
      type: 'text',
      mission: maybe({ missionNumber: number }),
      objective: maybe({ title: 'text', amount: number, userState: { progress: number } }),
    }),
    state: { currentMission: { title: 'text' } },
  },
  progression_update: { updates: listOf({ points: number }) },
  streak_update: {
    updates: listOf({ type: 'text' }),
    state: { id: 'id', title: 'text', contextRule: maybe({ unit: 'text' }, {}), userState: { streak: number } },
  },
};

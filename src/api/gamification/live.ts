import type { AchievementTier } from './records';

/** The mission that a member is on, as a live event tells of it. */
export interface LiveMission {
  icon: string | null;
  title: string;
  description: string;
}

export interface LiveObjective {
  title: string;
  amount: number;
  userState: { progress: number };
  /** Objectives that belong to joining a challenge carry `opt_in`. */
  customFields?: { opt_in?: boolean } | null;
}

export interface LiveStreak {
  id: string;
  title: string;
  description?: string | null;
  icon: string | null;
  amount: number;
  contextRule: { unit: string };
  userState: { streak: number };
}

/** What the gamification platform sends over its socket as soon as it happens. */
export type ZezoLiveEvent =
  | {
      type: 'achievement_update';
      /** Tiers count from 1. */
      updates: { type: 'achievement_tier_completed'; tier: number }[];
      state: { tiers: AchievementTier[] };
    }
  | {
      type: 'mission_update';
      updates: (
        | { type: 'mission_completed'; mission: { missionNumber: number } }
        | { type: 'mission_objective_progressed'; objective: LiveObjective }
      )[];
      state: { currentMission: LiveMission };
    }
  | { type: 'progression_update'; updates: { points: number }[] }
  | { type: 'streak_update'; updates: { type: 'streak_iteration_completed' }[]; state: LiveStreak };

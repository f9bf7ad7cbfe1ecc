/*
 * Types the mission, streak, achievement and reward screens. `route()` returns an empty object, so
 * at run time only the keys count and the parameters live in the types alone.
 */
import type { AchievementTier, CurrentMissionRecord } from '@/api/gamification/records';
import { type Id, type InModal, route, type WithTopTabs } from '../route';

/**
 * `all_missions` needs a `filter`, one of four words. `isCompleted` is independent of it: the type
 * accepts 'completed' without the flag.
 */
export const gamificationRoutes = {
  gamificationStart: route<WithTopTabs | undefined>(),
  gamification: route(),
  achievements: route(),
  avatarScene: route(),
  /** What is given shows in place of the member's own mission. */
  missionStart: route<Partial<CurrentMissionRecord> | undefined>(),
  rewards_and_achievements: route(),
  achievement_info: route<InModal & { achievement: AchievementTier; displayProgress?: boolean }>(),
  join_mission: route<InModal & { id: Id; useJoinBtn?: boolean; isCompleted?: boolean }>(),
  all_missions: route<InModal & { filter: 'ongoing' | 'available' | 'other' | 'completed'; isCompleted?: boolean }>(),
  streaks: route<{ presentation?: 'card' | 'modal' } | undefined>(),
  streakDetails: route<InModal & { id: Id; useJoinBtn?: boolean; isMainStreak?: boolean }>(),
  rewards: route<InModal | undefined>(),
};

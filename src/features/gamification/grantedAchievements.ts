import type { GrantedAchievement } from '@/api/workouts/records';

/** The achievements that a save has earned, from its reply as a record or as JSON. Anything else has earned none. */
export function grantedAchievements(reply: unknown): GrantedAchievement[] {
  try {
    const { achievements } = typeof reply === 'string' ? JSON.parse(reply) : reply;
    return Array.isArray(achievements) ? achievements : [];
  } catch {
    return [];
  }
}

import { readShape } from '@/api/shape';
import { type GrantedAchievement, saveReplyShape, type WorkoutSaveReply } from '@/api/workouts/records';
import { parseJson } from '@/lib/records';

/** The achievements that a save has earned, from its reply as a record or as JSON. Anything else has earned none. */
export function grantedAchievements(reply: unknown): GrantedAchievement[] {
  const saved = readShape(typeof reply === 'string' ? parseJson(reply) : reply, saveReplyShape);
  return (saved as WorkoutSaveReply | undefined)?.achievements ?? [];
}

/*
 * Turns the text of one message into news. The type of the parsed event picks the shape by which
 * it is read, and the same type then picks the branch that builds cards and figures. A message
 * that cannot be read ends in the default branch as an empty object, so the caller has no special
 * case to handle.
 */
import { liveEventShapes, type ZezoLiveEvent } from '@/api/gamification/live';
import type { MainStreak } from '@/api/gamification/records';
import { readShape, type Shape } from '@/api/shape';
import { isRecord, ownValue, parseJson } from '@/lib/records';
import { sumOf } from '../rewards';

/** One page of the popup that tells of what the member has reached. */
export type ZezoPopupItem = { title: string; icon?: string | null } & (
  | { type: 'achievement'; xpReward: number }
  | { type: 'mission' }
  | { type: 'missionPart'; subTitle: string }
  | { type: 'streak_iteration_complete'; streak: number; unit?: string }
);

/** What a message of the live socket brings. */
interface News {
  cards?: ZezoPopupItem[];
  points?: number;
  hasNewAchievement?: boolean;
  streak?: MainStreak;
}

/** The second mission of a challenge is what it asks for. The first is only the joining. */
const REAL_MISSION = 2;

function read(message: string): ZezoLiveEvent | undefined {
  const event = parseJson(message);
  // The type is looked up among the own keys of the shapes, so an inherited name such as
  // 'constructor' gives no shape, and the message is dropped before its fields are read.
  const shape = isRecord(event) && ownValue(liveEventShapes, String(event.type));
  return shape ? readShape(event, shape as Shape<ZezoLiveEvent>) : undefined;
}

/** A message that is none, or lacks what it should tell, brings nothing. */
export function newsIn(message: string): News {
  const event = read(message);
  switch (event?.type) {
    case 'achievement_update': {
      const completed = event.updates.find(({ type }) => type === 'achievement_tier_completed');
      // Tiers count from 1, so tier 2 is at index 1. Without a completed update Number(undefined)
      // is NaN, which finds no tier. A number beyond the list leaves `cards` undefined, yet
      // hasNewAchievement is still true.
      const tier = event.state.tiers[Number(completed?.tier) - 1];
      return {
        hasNewAchievement: completed !== undefined,
        cards: tier && [{ ...tier, type: 'achievement', xpReward: sumOf(tier.rewards, 'xp') }],
      };
    }
    case 'mission_update': {
      const { currentMission } = event.state;
      const isDone = event.updates.some(
        ({ type, mission }) => type === 'mission_completed' && mission?.missionNumber === REAL_MISSION,
      );
      // Takes the first objective that stands exactly at its amount, such as 2 of 2, and passes
      // over those marked opt_in.
      const part = event.updates
        .flatMap(({ type, objective }) => (type === 'mission_objective_progressed' && objective ? [objective] : []))
        .find(({ amount, userState, customFields }) => userState.progress === amount && !customFields?.opt_in);
      const cards: ZezoPopupItem[] = [];
      // `type` comes after the spread, so that no field of the mission can replace it. When both
      // are done, the challenge comes before its part.
      if (isDone) cards.push({ ...currentMission, type: 'mission' });
      if (part) cards.push({ ...currentMission, type: 'missionPart', subTitle: part.title });
      return { cards };
    }
    case 'progression_update':
      // Reads the first update alone. An empty list gives undefined points.
      return { points: event.updates[0]?.points };
    case 'streak_update': {
      const { id, icon, amount, title, contextRule, userState } = event.state;
      // The figures of the streak go out either way, but a card needs a completed iteration.
      const isLonger = event.updates.some(({ type }) => type === 'streak_iteration_completed');
      const { streak } = userState;
      return {
        streak: { id, icon, amount, streak },
        cards: isLonger ? [{ type: 'streak_iteration_complete', title, streak, unit: contextRule.unit }] : [],
      };
    }
    default:
      return {};
  }
}

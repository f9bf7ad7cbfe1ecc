import type { XpLogEntry } from '@/api/gamification/records';
import { type Db, day, seededRandom } from '../../core/db';
import type { Member } from '../../user/members';
import { playerOf } from '../players';
import { COINS_PER_LEVEL, levelReward, standingAt } from './levels';
import { tell, tellOld } from './sockets';

/** Gives the member points, and a new level with its coins when they are enough for one. Their app hears of it at once. */
export function earn(db: Db, me: Member, text: string, xp: number): void {
  const { zezo } = me.user;
  const before = standingAt(zezo.total_xp ?? 0);
  const after = standingAt(before.total_xp + xp);
  const coins = (after.level - before.level) * COINS_PER_LEVEL;
  Object.assign(zezo, after, { coins: (zezo.coins ?? 0) + coins });
  playerOf({ db, me }).xpLog.unshift({ text, date: day(db), xp });

  tell(db, me, { type: 'progression_update', updates: [{ points: xp }] });
  tellOld(db, me, 'level', { levelUp: coins > 0, level: after.level, xpGain: xp, rewards: coins ? levelReward : [] });
  if (coins) tellOld(db, me, 'character-stepChanged', { update: { rewardsForStepChange: levelReward } });
}

/** What the demo member has points for, and how often it happens on a day. */
const deeds = [
  ['Logged a workout', 20, 0.4],
  ['Boosted a friend', 5, 0.15],
  ['Reached a milestone', 50, 0.01],
] as const;

/** A year of points, for someone who has been around for that long. */
export function seedPoints(db: Db, me: Member): void {
  const random = seededRandom('points');
  const log = Array.from({ length: 365 }, (_, daysAgo) =>
    deeds
      .filter(([, , often]) => random() < often)
      .map(([text, xp]): XpLogEntry => ({ text, xp, date: day(db, -daysAgo - 1) })),
  ).flat();
  playerOf({ db, me }).xpLog = log;
  Object.assign(me.user.zezo, standingAt(log.reduce((sum, { xp }) => sum + xp, 0)), { coins: 120 });
}

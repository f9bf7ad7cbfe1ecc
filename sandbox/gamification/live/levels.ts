export const COINS_PER_LEVEL = 50;
export const levelReward = [{ currency: 'coin', amount: COINS_PER_LEVEL }];

/** Each level takes a little longer than the one before it. */
const pointsWithin = (level: number) => 50 * (level + 5);

/** What the member record says of the member's points. */
export function standingAt(total_xp: number) {
  let [level, current_xp] = [1, total_xp];
  while (current_xp >= pointsWithin(level)) {
    current_xp -= pointsWithin(level);
    level += 1;
  }
  return { level, current_xp, level_xp: pointsWithin(level), total_xp, rewards: levelReward };
}

/** The gamification platform's ids. Apart from the data, since the tour names them too. */
const idOf = (kind: number) => (index: number) =>
  `${String(kind).padStart(8, '0')}-0000-4000-8000-${String(index).padStart(12, '0')}`;

export const pathId = idOf(1);
export const missionId = idOf(2);
export const objectiveId = idOf(3);
export const streakId = idOf(4);
export const leaderboardId = idOf(5);
export const playerId = idOf(6);

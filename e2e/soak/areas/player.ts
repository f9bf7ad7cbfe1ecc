/*
 * Describes a played workout, which is sent by leaving the player.
 */
import type { AreaSoak } from '../area';

/**
 * The saving request is loud as well, so its failure needs an alert.
 */
export const player: AreaSoak = {
  saves: [
    {
      name: 'a played workout',
      entry: 'player-quick',
      steps: [['kg', '22.5'], 'Done: Squat'],
      send: ['Back', 'Yes'],
      request: 'POST v5/workout',
      keeps: ['22.5'],
      done: { shows: 'Nice work!' },
    },
  ],
  loud: [/^POST v5\/workout$/],
};

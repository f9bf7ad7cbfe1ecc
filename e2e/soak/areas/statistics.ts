/*
 * Describes hiding a card in the statistics and saving that choice.
 */
import type { AreaSoak } from '../area';

/**
 * A success closes the screen, whereas after a failure Steps must still be listed.
 */
export const statistics: AreaSoak = {
  saves: [
    {
      name: 'the choice of cards',
      entry: 'statistics-settings',
      steps: ['Hide Steps'],
      send: ['Save'],
      request: 'POST v3/user/me/preferences',
      isCommand: true,
      keeps: ['Steps'],
      done: { leaves: 'statistics_settings' },
    },
  ],
};

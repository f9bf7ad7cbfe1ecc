/*
 * Describes opening a door by its code and saving a training profile, both of them commands.
 */
import type { AreaSoak } from '../area';

/**
 * A failed door shows Try again instead of an alert. That same label is the first step of `again`,
 * after which the code has to be typed anew before Scan.
 */
export const gym: AreaSoak = {
  saves: [
    {
      name: 'a door that opens',
      entry: 'door',
      steps: [['Door code', 'door-101-birch']],
      send: ['Scan'],
      again: ['Try again', ['Door code', 'door-101-birch'], 'Scan'],
      request: 'POST v3/fendra/user/opendoor',
      notice: 'Try again',
      isCommand: true,
      done: { shows: 'Welcome in!' },
    },
    {
      name: 'the training profile',
      entry: 'training-profile',
      steps: ['Cardio', 'Next', /^To stay healthy/, 'Next', /^About once/, 'Next', /^I go to the gym now/, 'Next'],
      send: ['Save'],
      request: 'POST v3/fendra/user/attribute',
      isCommand: true,
      done: { shows: 'Great, all done!' },
    },
  ],
};

import type { AreaSoak } from '../area';

export const studio: AreaSoak = {
  saves: [
    {
      name: "the studio's receipts",
      entry: 'studio-send-receipts',
      send: ['Send receipts'],
      request: 'POST v3/zdm/receipts',
      isCommand: true,
      done: { shows: 'Your receipts have been sent.' },
    },
    {
      name: "a place in the queue of a studio's class",
      entry: 'studio-class-full',
      send: ['Line up'],
      request: 'POST v3/zdm/classes/:n',
      done: { shows: 'You have been queued' },
    },
  ],
  // Its lists say what could not be loaded.
  loud: [/^GET v3\/zdm\/(?!member)/],
};

/*
 * Describes two saves of the chain's classes, both sent through GraphQL and both told by a label
 * that appears.
 */
import type { AreaSoak } from '../area';

/**
 * The cancellation needs `again`, since its Yes can be pressed only after Cancel.
 */
export const chain: AreaSoak = {
  saves: [
    {
      name: 'a place in a class of the chain',
      entry: 'chain-class',
      send: ['Book'],
      request: 'GraphQL BookClass',
      done: { shows: 'Booked' },
    },
    {
      name: 'a cancelled personal training',
      entry: 'chain-personal-training',
      steps: ['Cancel'],
      send: ['Yes'],
      again: ['Cancel', 'Yes'],
      request: 'GraphQL CancelClass',
      done: { shows: 'Cancelled' },
    },
  ],
};

/*
 * Describes the saves of a member's connections and measurements. Three of them start at the same
 * connection and leave the same screen, so only their steps and requests tell them apart. The
 * measurements are no commands and have to be answered with more than an empty reply.
 */
import { type AreaSoak, TEXT } from '../area';

/**
 * Clearing the data takes three presses: the button, the choice that begins with Yes, and the
 * button again. Its `again` repeats all three. The gym's login asks only that the user name be
 * kept after a failure, not the password. The loud pattern is for one measurement by its number,
 * as the editor of a stored one needs, and does not match the list.
 */
export const me: AreaSoak = {
  saves: [
    {
      name: 'the switches of a connection',
      entry: 'connection-fitbit',
      send: ['Save'],
      request: 'POST v3/user/me/preferences',
      isCommand: true,
      done: { leaves: 'connectionDetails' },
    },
    {
      name: 'the clearing of imported data',
      entry: 'connection-fitbit',
      steps: ['Clear all data', /^Yes, /],
      send: ['Clear all data'],
      again: ['Clear all data', /^Yes, /, 'Clear all data'],
      request: 'DELETE v3/user/me/externalconnection/data',
      isCommand: true,
      done: { leaves: 'connectionDetails' },
    },
    {
      name: "a gym's login",
      entry: 'gym-connection',
      steps: [
        ['User name', 'alex'],
        ['Password', 'demo-password'],
      ],
      send: ['Connect'],
      request: 'POST v3/importlocation/:n/connect',
      isCommand: true,
      keeps: ['alex'],
      done: { shows: 'You are connected to Sorvik' },
    },
    {
      name: 'a measurement',
      entry: 'measure',
      steps: [
        ['Chest', '95'],
        ['Chest, Comment', TEXT],
      ],
      send: ['Send'],
      request: 'POST v3/measurement',
      keeps: ['95', TEXT],
      done: { leaves: 'measurements' },
    },
    {
      name: 'a removed connection',
      entry: 'connection-fitbit',
      steps: ['Remove connection'],
      send: ['Remove'],
      again: ['Remove connection', 'Remove'],
      request: 'DELETE v3/user/me/externalconnection',
      isCommand: true,
      done: { leaves: 'connectionDetails' },
    },
    {
      name: 'a changed measurement',
      entry: 'measure-edit',
      steps: [['Waist', '81']],
      send: ['Send'],
      request: 'POST v3/measurement/:n',
      keeps: ['81'],
      done: { leaves: 'measurements' },
    },
  ],
  loud: [/^GET v3\/measurement\/:n$/],
};

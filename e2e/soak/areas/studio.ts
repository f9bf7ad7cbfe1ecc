/*
 * Describes the saves of a studio: receipts, class places and the home gym. Queueing and
 * cancelling share one path and differ by POST and DELETE, and neither is a command.
 */
import type { AreaSoak } from '../area';

/**
 * The lookahead spares paths that go on with `member`: `GET v3/zdm/classes` must fail with an
 * alert, but `GET v3/zdm/member` without one.
 */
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
    {
      name: "a cancelled place in a studio's class",
      entry: 'studio-class-booked',
      steps: ['Cancel'],
      send: ['Yes'],
      again: ['Cancel', 'Yes'],
      request: 'DELETE v3/zdm/classes/:n',
      done: { leaves: 'vdl_booking' },
    },
    {
      name: "a studio's home gym",
      entry: 'studio-gyms',
      steps: ['Select'],
      send: ['Yes'],
      again: ['Select', 'Yes'],
      request: 'POST v3/zdm/homegym',
      isCommand: true,
      done: { shows: 'Your request to change home gym has been sent' },
    },
  ],
  // Its lists say what could not be loaded.
  loud: [/^GET v3\/zdm\/(?!member)/],
};

/*
 * Describes five things done with a workout as data, each leading from an entry, through any steps
 * before the send, to a request and to what the screen then shows or leaves. An id in a path is
 * written :n, so a call to v4/workout/12 goes by v4/workout/:n.
 */
import type { AreaSoak } from '../area';

/**
 * The template's request keeps its closing slash, because the network's naming strips only a
 * leading slash and api/.
 */
export const workouts: AreaSoak = {
  saves: [
    {
      name: 'a workout as performed',
      entry: 'workout-figures',
      send: ['Save as performed'],
      request: 'POST v5/workout',
      done: { shows: 'Nice work!' },
    },
    {
      name: 'a copy of a template',
      entry: 'workout-figures',
      send: ['More actions', 'Copy'],
      request: 'POST v5/template/workout/',
      isCommand: true,
      done: { shows: 'Your workout has been copied' },
    },
    {
      name: 'a shared workout',
      entry: 'workout',
      steps: ['Share', /Maja/],
      send: ['Send'],
      again: [/Maja/, 'Send'],
      request: 'POST v3/user/:n/copyrequest',
      isCommand: true,
      done: { shows: 'will soon receive a notification' },
    },
    {
      name: 'an accepted workout',
      entry: 'accept-workout',
      send: ['Accept'],
      request: 'POST v3/copyrequest/:n/accept',
      done: { shows: 'Go to workout' },
    },
    {
      name: 'a planned workout that is skipped',
      entry: 'workout-planned',
      steps: ['More actions'],
      send: ['Skip workout'],
      closesFirst: true,
      request: 'DELETE v4/workout/:n',
      isCommand: true,
      done: { leaves: 'workout' },
    },
  ],
  loud: [/^GET v3\/copyrequest\/:n$/],
};

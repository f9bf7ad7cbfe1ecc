import type { AreaSoak } from '../area';

export const coaching: AreaSoak = {
  saves: [
    {
      name: 'a program that the member leaves',
      entry: 'program-ended',
      steps: ['More actions', 'Remove application'],
      send: ['Yes'],
      closesFirst: true,
      request: 'DELETE v5/user/me/coachproduct/:n',
      isCommand: true,
      done: { hides: 'The coaching has ended' },
    },
  ],
  // Whatever screen asks for a program says that it did not come.
  loud: [/^GET v5\/user\/me\/coachproduct\/:n$/],
};

import { type AreaSoak, TEXT } from '../area';

export const social: AreaSoak = {
  saves: [
    {
      name: 'a comment',
      entry: 'comments',
      steps: [['Comment', TEXT]],
      send: ['Send'],
      again: [TEXT, 'Send'],
      request: 'POST v3/streamitem/:n/comment',
      isCommand: true,
      keeps: [TEXT],
      done: { shows: 'Write an encouraging comment' },
    },
    {
      name: 'a new friend',
      entry: 'social-empty',
      steps: ['Friends', ['Find and add friends', 'sami'], 'Samir Rahimi'],
      send: ['Follow'],
      request: 'POST v3/friendrequest/:n',
      isCommand: true,
      done: { shows: 'Following' },
    },
  ],
  loud: [/^GET v5\/user\/:n\/profile$/, /^GET v5\/streamitem\/:n$/],
};

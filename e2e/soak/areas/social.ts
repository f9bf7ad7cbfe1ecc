/*
 * Describes comments and friendships, both made and undone, along with the reads of a profile and
 * of a stream item that must fail aloud.
 */
import { type AreaSoak, TEXT } from '../area';

/**
 * After a failed comment, `again` presses the text itself before Send: a bare string is a press,
 * whereas a pair would type. The deletion closes something first, and its `again` leaves that out,
 * as it is already closed. Following is both the button that ends a friendship and the label that
 * must vanish.
 */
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
    {
      name: 'a friend no more',
      entry: 'friend',
      steps: ['Following'],
      send: ['OK'],
      again: ['Following', 'OK'],
      request: 'DELETE v3/friend/:n',
      isCommand: true,
      done: { hides: 'Following' },
    },
    {
      name: 'a deleted comment',
      entry: 'comments',
      steps: ['Close', 'Remove'],
      send: ['Yes'],
      again: ['Remove', 'Yes'],
      request: 'DELETE v3/streamitem/:n/comment/:n',
      isCommand: true,
      done: { hides: 'I can bring the coffee' },
    },
  ],
  loud: [/^GET v5\/user\/:n\/profile$/, /^GET v5\/streamitem\/:n$/],
};

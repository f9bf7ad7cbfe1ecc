/*
 * Describes sending a chat message and deleting one, both from the same entry.
 */
import { type AreaSoak, TEXT } from '../area';

/**
 * Delete is reached by holding the message, so a second try must hold it again. The deletion has
 * worked when that message is gone.
 */
export const inbox: AreaSoak = {
  saves: [
    {
      name: 'a chat message',
      entry: 'chat',
      steps: [['Write a message...', TEXT]],
      send: ['Send'],
      request: 'POST v3/privatemessage/conversation/:n',
      isCommand: true,
      keeps: [TEXT],
      done: { shows: 'Delivered' },
    },
    {
      name: 'a deleted chat message',
      entry: 'chat',
      steps: [{ hold: 'See you there.' }],
      send: ['Delete'],
      again: [{ hold: 'See you there.' }, 'Delete'],
      request: 'DELETE v3/privatemessage/message/:n',
      isCommand: true,
      done: { hides: 'See you there.' },
    },
  ],
};

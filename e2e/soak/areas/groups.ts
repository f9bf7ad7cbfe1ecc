/*
 * Describes what a member sends in chats and groups: messages, posts, a new group, invitations and
 * requests to join. Where text is typed, it must outlast a failure, so that the second try can
 * send it without typing it again.
 */
import { type AreaSoak, TEXT } from '../area';

/**
 * The new group is built page by page, so its steps must keep their order: name, description, two
 * more pages, then Save. It alone is no command, so an empty reply is not declared a success for
 * it.
 */
export const groups: AreaSoak = {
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
      name: 'a group',
      entry: 'group-new',
      steps: [['Group name', TEXT], 'Next', ['Description', TEXT], 'Next', 'Done', 'Next'],
      send: ['Save'],
      request: 'POST v3/socialgroup',
      keeps: [TEXT],
      done: { leaves: 'createGroup' },
    },
    {
      name: 'a post in a group',
      entry: 'group',
      steps: ['Write to the group', ['Write something', TEXT]],
      send: ['Post'],
      request: 'POST v3/socialgroup/:n/post',
      isCommand: true,
      keeps: [TEXT],
      done: { leaves: 'postInput' },
    },
    {
      name: 'an invitation',
      entry: 'group-invite',
      send: ['Invite'],
      request: 'POST v3/socialgroup/:n/invite',
      isCommand: true,
      done: { shows: 'Invited' },
    },
    {
      name: 'a request to join',
      entry: 'group-outsider',
      send: ['Join group'],
      request: 'POST v3/socialgroup/:n/join',
      isCommand: true,
      done: { shows: 'Done!' },
    },
  ],
};

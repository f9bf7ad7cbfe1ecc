/*
 * Describes the account, privacy, code and deletion saves. The first two share one request and one
 * sign of success, so the entry and the steps make the difference.
 */
import { type AreaSoak, TEXT } from '../area';

/**
 * The code's second try may say that it has been used, when the first had worked and its answer
 * was lost. Deletion asks for a confirming choice between two presses of one label, and `again`
 * goes through all of it.
 */
export const settings: AreaSoak = {
  saves: [
    {
      name: 'the account',
      entry: 'account',
      steps: [['First name', TEXT]],
      send: ['Save'],
      request: 'POST v3/user/me/preferences',
      isCommand: true,
      keeps: [TEXT],
      done: { shows: 'Saved' },
    },
    {
      name: 'the privacy settings',
      entry: 'privacy-settings',
      steps: [/^Who can see my maps/, 'All', 'Select'],
      send: ['Save'],
      request: 'POST v3/user/me/preferences',
      isCommand: true,
      done: { shows: 'Saved' },
    },
    {
      name: 'a code in the menu',
      entry: 'menu',
      steps: [['Code', 'studio']],
      send: ['Send'],
      request: 'POST v3/user/me/code',
      already: 'The code has been used',
      keeps: ['studio'],
      done: { shows: 'You are connected' },
    },
    {
      name: "the account's deletion",
      entry: 'delete-account',
      steps: ['Delete my account', /^Yes, /],
      send: ['Delete my account'],
      again: ['Delete my account', /^Yes, /, 'Delete my account'],
      request: 'DELETE v3/user/me',
      isCommand: true,
      done: { leaves: 'deleteAccount' },
    },
  ],
};

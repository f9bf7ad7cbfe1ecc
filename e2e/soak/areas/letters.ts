/*
 * Describes the saves of letters and of the journal. The letters go through GraphQL and need a
 * real reply, while the journal's posts are commands to the image requests, for which an empty
 * reply will do.
 */
import { type AreaSoak, TEXT } from '../area';

/**
 * Sharing presses one label twice, first to open the question and then to confirm it. Its `again`
 * leaves out the "Are you really sure" step, so that choice is not pressed a second time. Deleting
 * a post does start over from the menu.
 */
export const letters: AreaSoak = {
  saves: [
    {
      name: 'a part of a letter',
      entry: 'letter-part',
      steps: [['Write here...', TEXT]],
      send: ['Save'],
      request: 'GraphQL UpdateLetter',
      keeps: [TEXT],
      done: { leaves: 'qn_create_letter_part' },
    },
    {
      name: 'a shared letter',
      entry: 'letter-complete',
      steps: ['Share my letter', /^Are you really sure/],
      send: ['Share my letter'],
      again: ['Share my letter', 'Share my letter'],
      request: 'GraphQL SendLetter',
      done: { shows: 'Congratulations!' },
    },
    {
      name: 'a post of the journal',
      entry: 'journal-post-new',
      steps: [
        ['Title...', 'Monday'],
        ['Write here...', TEXT],
      ],
      send: ['Save'],
      request: 'POST v3/image',
      isCommand: true,
      keeps: ['Monday', TEXT],
      done: { leaves: 'qn_create_diary_post' },
    },
    {
      name: 'a deleted post of the journal',
      entry: 'journal-post',
      steps: ['More actions', 'Delete'],
      send: ['Delete'],
      again: ['More actions', 'Delete', 'Delete'],
      request: 'DELETE v3/image/:n',
      isCommand: true,
      done: { leaves: 'qn_read_diary_post' },
    },
  ],
};

/*
 * Describes the saves of challenges and of the campaign, from joining to inviting. All of them are
 * commands, so an empty reply counts as a success and the proof lies in what the screen shows or
 * in its closing. None has an `again`, so a second try presses the same control from where the
 * failure left the screen.
 */
import { type AreaSoak, TEXT } from '../area';

/**
 * Two saves start at `challenge-goal` but part at once: one marks the goal, the other opens the
 * comments. Only the comment has typed text to keep. The loud pattern ends in `$`, so it takes in
 * the challenge itself but not a longer path below it.
 */
export const challenges: AreaSoak = {
  saves: [
    {
      name: 'the joining of a challenge',
      entry: 'challenge',
      send: ['Join challenge'],
      request: 'POST v6/challenge/:n/join',
      isCommand: true,
      done: { shows: 'Participants' },
    },
    {
      name: 'the activities of a challenge',
      entry: 'challenge-joined',
      steps: ['More actions', 'Customize activities'],
      send: ['Save'],
      request: 'POST v6/challenge/:n/activities',
      isCommand: true,
      done: { leaves: 'selectChallengeActivity' },
    },
    {
      name: 'a goal that is reached',
      entry: 'challenge-goal',
      send: ['Mark as completed'],
      request: 'POST v6/challenge/:n/update',
      isCommand: true,
      done: { shows: 'Goal achieved' },
    },
    {
      name: 'a comment on a challenge',
      entry: 'challenge-goal',
      steps: ['Comments', ['Write an encouraging comment...', TEXT]],
      send: ['Send'],
      request: 'POST v6/challenge/:n/comment',
      isCommand: true,
      keeps: [TEXT],
      done: { shows: 'Delivered' },
    },
    {
      name: 'an invitation to a challenge',
      entry: 'challenge-invite',
      steps: ['Maja Lindqvist'],
      send: ['Invite'],
      request: 'POST v6/challenge/:n/invite',
      isCommand: true,
      done: { shows: 'Invited' },
    },
    {
      name: 'the joining of the campaign',
      entry: 'campaign',
      send: ['Join challenge'],
      request: 'POST v3/campaignchallenge/:n/join',
      isCommand: true,
      done: { shows: "You're in!" },
    },
  ],
  loud: [/^GET v6\/challenge\/:n$/],
};

/*
 * Describes the saves of the logging editors: activities, a template, an activity type and a photo
 * entry. All of them have worked when their editor closes. None has an `again`, so a second try
 * presses the same button in the editor that is still open.
 */
import { type AreaSoak, TEXT } from '../area';

/**
 * A new and a changed activity go to the same request, `POST v5/workout`, and differ only in
 * entry, steps and button. The fields are found by the start of their name or, for comments, by
 * the word in any case. The activity type is the one save here without `keeps`, as it ends on a
 * later page than the one where its name was typed.
 */
export const logging: AreaSoak = {
  saves: [
    {
      name: 'a logged activity',
      entry: 'log-activity',
      steps: [
        [/^Name your workout/, TEXT],
        [/comment/i, 'Windy'],
      ],
      send: ['Save workout'],
      request: 'POST v5/workout',
      keeps: [TEXT, 'Windy'],
      done: { leaves: 'logActivity' },
    },
    {
      name: 'a changed activity',
      entry: 'log-activity-stored',
      steps: [[/comment/i, TEXT]],
      send: [/^(Save|Update)/],
      request: 'POST v5/workout',
      keeps: [TEXT],
      done: { leaves: 'logActivity' },
    },
    {
      name: 'a template',
      entry: 'log-activity-edit-template',
      steps: [[/^Name your/, TEXT]],
      send: [/^(Save|Update)/],
      request: 'POST v5/template/workout/:n',
      isCommand: true,
      keeps: [TEXT],
      done: { leaves: 'logActivity' },
    },
    {
      name: 'an activity type',
      entry: 'create-activity',
      steps: [['Name the activity', TEXT], 'Next', 'Sport', 'Next', 'Moderate', 'Next', 'Icon 14'],
      send: ['Done'],
      request: 'POST v3/activity',
      done: { leaves: 'createActivity' },
    },
    {
      name: 'a photo entry',
      entry: 'image-notation-edit',
      steps: [['Title (optional)', TEXT]],
      send: ['Save'],
      request: 'POST v3/image/:n',
      isCommand: true,
      keeps: [TEXT],
      done: { leaves: 'imageNotation' },
    },
    {
      name: "Torvane's activity",
      entry: 'log-torvane-activity',
      steps: [[/comment/i, TEXT]],
      send: [/^(Save|Update)/],
      request: 'POST v3/torvaneapp/notation',
      keeps: [TEXT],
      done: { leaves: 'logTorvaneActivity' },
    },
  ],
};

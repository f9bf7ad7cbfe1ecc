/*
 * Declares the coaching screens, imported when first asked for, with their routes and the shared
 * route groups that they open within their own stack.
 */
import * as routes from '../stacks/groups';
import { area } from './area';

export const coaching = area({
  screens: {
    // Shown by `active_program`. It takes in the coaching, feed and challenge groups, so a stack
    // that holds it grows whenever one of those does.
    CoachProductHandler: () =>
      import('@/features/coaching/screens/CoachProductHandler').then((m) => m.CoachProductHandler),
    // No route in this table shows it by default, but its `leadsTo` still applies wherever a stack
    // row names the screen itself.
    ActiveCoachProductScene: () =>
      import('@/features/coaching/screens/ActiveCoachProductScene').then((m) => m.ActiveCoachProductScene),
    // Takes the whole diary group as it is, with nothing added.
    CoachProductSceneDetails: () =>
      import('@/features/coaching/screens/CoachProductSceneDetails').then((m) => m.CoachProductSceneDetails),
    CoachProductInstructionDetails: () =>
      import('@/features/coaching/screens/CoachProductInstructionDetails').then(
        (m) => m.CoachProductInstructionDetails,
      ),
    CoachProductFileScene: () =>
      import('@/features/coaching/screens/CoachProductFileScene').then((m) => m.CoachProductFileScene),
  },
  routes: {
    active_program: 'CoachProductHandler',
    active_program_details: 'CoachProductSceneDetails',
    active_program_instructions: 'CoachProductInstructionDetails',
    active_program_files: 'CoachProductFileScene',
  },
  leadsTo: {
    // What the program's own page opens, the feed of its group, and its challenge.
    CoachProductHandler: [...routes.coaching, 'coach', ...routes.feed, ...routes.challenge],
    ActiveCoachProductScene: [...routes.coaching, 'coach', 'workout', 'notation', 'group'],
    CoachProductSceneDetails: routes.diary,
    CoachProductInstructionDetails: ['coach'],
    CoachProductFileScene: ['workout', 'notation'],
  },
});

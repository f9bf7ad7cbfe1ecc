import { notBuilt } from '@/lib/notBuilt';
import * as routes from '../stacks/groups';
import { area } from './area';

export const coaching = area({
  screens: {
    CoachProductHandler: notBuilt('CoachProductHandler'),
    ActiveCoachProductScene: notBuilt('ActiveCoachProductScene'),
    CoachProductSceneDetails: notBuilt('CoachProductSceneDetails'),
    CoachProductInstructionDetails: notBuilt('CoachProductInstructionDetails'),
    CoachProductFileScene: notBuilt('CoachProductFileScene'),
  },
  routes: {
    active_program: 'CoachProductHandler',
    active_program_details: 'CoachProductSceneDetails',
    active_program_instructions: 'CoachProductInstructionDetails',
    active_program_files: 'CoachProductFileScene',
  },
  leadsTo: {
    CoachProductHandler: routes.coaching,
  },
});

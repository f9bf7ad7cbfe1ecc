import { type Id, type InModal, route } from '../route';

export const coachingRoutes = {
  active_program: route<InModal & { id: Id }>(),
  active_program_details: route<InModal | undefined>(),
  active_program_instructions: route<InModal | undefined>(),
  active_program_files: route<InModal | undefined>(),
};

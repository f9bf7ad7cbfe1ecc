import type { ActiveProgramRecord, Instruction } from '@/api/coaching/records';
import type { ProgramStatus } from '@/api/workouts/hubRecords';
import type { AddOnKind } from '@/features/coaching/addOns';
import type { Day } from '@/lib/days';
import { type Id, type InModal, route } from '../route';

interface PlanParams extends InModal {
  id: Id;
  /** The first and the last day to show: a week, or the program's own. */
  startDate?: Day;
  endDate?: Day;
  programStatus?: ProgramStatus;
  /** One week at a time, which the three that follow step through. Otherwise the days around today. */
  weekly?: boolean;
  programStartDate?: Day;
  programEndDate?: Day;
  periodType?: string;
}

export const coachingRoutes = {
  active_program: route<InModal & { id: Id }>(),
  active_program_details: route<PlanParams>(),
  active_program_instructions: route<
    InModal & { instructions: readonly Instruction[]; coach: ActiveProgramRecord['coach'] }
  >(),
  /** One kind of add-on, or all of them. */
  active_program_files: route<InModal & { product: ActiveProgramRecord; type?: AddOnKind }>(),
};

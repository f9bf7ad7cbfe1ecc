/*
 * Draws the program tab for one fixed course, whose id is taken from the sandbox so that both mean
 * the same program.
 */
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { ProgramTab } from '@/features/letters/components/home/ProgramTab';
import { Screen } from '@/ui/layout/Screen';
import { lettersProgramIds } from '../../sandbox/letters/programIds';

/**
 * Name, status and chat count are set here and not fetched.
 */
const course: HubProgramItem = {
  id: lettersProgramIds.course,
  name: 'Out in the winter light',
  type: 'course',
  status: 'active',
  header_image: '',
  new_chat_messages: 0,
};

/** The second tab of the letters edition's home. */
export const CoursePage = () => (
  <Screen edges={['top']}>
    <ProgramTab item={course} />
  </Screen>
);

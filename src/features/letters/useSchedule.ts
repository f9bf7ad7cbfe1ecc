import { useEffect, useState } from 'react';
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { loadActiveCoachProduct } from '@/store/coaching/activeProgram';
import { greetLetterService, loadSchedule, loadWrittenParts } from '@/store/coaching/schedules';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { useToday } from '@/ui/useNow';
import { courseSchedule, isCourse, letterSchedule } from './schedule';

/** A program of the member, with its weeks: first as last seen, then as they stand. */
export function useSchedule(item: HubProgramItem) {
  const { id, start_date } = item;
  const hasLetter = !isCourse(item);
  const today = useToday();
  const dispatch = useAppDispatch();
  const program = useAppSelector((state) => state.home.activePrograms[id]);
  const held = useAppSelector((state) => state.home.schedules[id]);
  const page = useLoad(() => dispatch(loadActiveCoachProduct(id, true)), id);
  const tasks = useLoad(() => dispatch(loadSchedule(id)), id);
  const letter = useLoad(hasLetter ? () => dispatch(loadWrittenParts(id)) : null, id);

  useEffect(() => {
    if (hasLetter) dispatch(greetLetterService());
  }, [dispatch, hasLetter]);

  const refresh = () => Promise.all([page.onRefresh(), tasks.onRefresh(), letter.onRefresh()]);
  // A task may have been done, a part of the letter written, or another week begun.
  useReturn(refresh);

  const start = start_date || program?.start_date || held?.entries?.[0]?.data.date || '';
  const schedule = hasLetter ? letterSchedule(start, held ?? {}) : courseSchedule(start, held ?? {}, today);

  // The member's choice holds until another week's turn has come.
  const [choice, setChoice] = useState({ after: schedule.opening, week: schedule.opening });
  const week = choice.after === schedule.opening ? choice.week : schedule.opening;

  return {
    program,
    page,
    tasks,
    letter,
    ...schedule,
    entries: held?.entries,
    written: held?.written,
    week,
    choose: (chosen: number) => setChoice({ after: schedule.opening, week: chosen }),
  };
}

export type ProgramView = ReturnType<typeof useSchedule>;

import { useEffect, useRef } from 'react';
import { addDays } from '@/lib/days';
import { useSubmit } from '@/lib/useSubmit';
import { pageOnTop } from '@/navigation/AppNavigation';
import type { RouteParams } from '@/navigation/types';
import {
  clearCoachProductNotations,
  loadCoachProductNotations,
  loadProgramDays,
} from '@/store/coaching/coachProductNotations';
import { showFailure } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { useToday } from '@/ui/useNow';
import { type Days, daysAfter, daysBefore, openingDays } from './plan';

const OPENING_PAGE = 1000;
const PAGE = 30;
const LONG_AGO = 3650;

/** The days of a program's plan: those that are on show, and the ways to others. */
export function usePlan(params: RouteParams['active_program_details']) {
  const { id, weekly, startDate } = params;
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => state.home.coachProductNotations);
  const today = useToday();
  const openedEntry = useRef(false);
  const isOwn = held.programId === id;
  const shown = (isOwn && held.days) || openingDays(params, today);
  const entries = isOwn ? held.data : undefined;

  const opening = useLoad(() => dispatch(loadProgramDays(id, openingDays(params, today), OPENING_PAGE)), id);
  useEffect(() => () => void dispatch(clearCoachProductNotations()), [dispatch]);

  const tellIfFailed = async (loading: Promise<unknown>) => {
    const { isOnTop } = pageOnTop();
    if (!(await loading) && isOnTop()) showFailure();
  };
  /** Nothing changes unless all has come. */
  const loadDays = (days: Days, limit = PAGE) => tellIfFailed(dispatch(loadProgramDays(id, days, limit)));
  const show = useSubmit(loadDays);
  // Another week that is on its way must not hold this up, and then comes too late.
  const showOpening = useSubmit(() => loadDays(openingDays(params, today), OPENING_PAGE));

  const isReopening = useRef(false);
  const reopen = async () => {
    isReopening.current = true;
    await (entries ? showOpening.run() : opening.onRefresh());
    isReopening.current = false;
  };

  useReturn(() => {
    if (openedEntry.current || !isOwn) void reopen();
    // An entry may have been done on another phone. The week on show stays.
    else if (weekly && entries && !isReopening.current) void dispatch(loadProgramDays(id, shown, PAGE));
    openedEntry.current = false;
  });

  const showEarlier = useSubmit(async () => {
    const last = addDays(shown.start, -1);
    const first = addDays(startDate ?? shown.start, startDate ? -1 : -LONG_AGO);
    if (typeof held.prev_start !== 'number' || last < first) return;
    await tellIfFailed(dispatch(loadCoachProductNotations(id, held.prev_start, PAGE, first, last, 'prev', true)));
  });

  const [before, after] = [daysBefore(shown, params), daysAfter(shown, params)];
  return {
    shown,
    entries,
    // Another program's plan may have taken their place, until they are loaded again.
    loading: !entries && !opening.failed,
    failed: opening.failed && !entries,
    isStepping: show.busy || showOpening.busy || showEarlier.busy,
    /** Back to the days that it opened with. */
    reopen,
    onRefresh: () => (weekly ? show.run(shown) : showEarlier.run()),
    previous: before && (() => void show.run(before)),
    next: after && (() => void show.run(after)),
    /** The entry may change on its own screen. */
    entryOpened: () => {
      openedEntry.current = true;
    },
  };
}

import { shouldSetCurrentDate, updateCalendar } from '@/store/calendar/calendar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SyncThunk } from '@/store/types';
import { CalendarDatesView, type CalendarDatesViewProps } from '@/ui/calendar/CalendarDatesView';

/** The action only flips the flag, and several strips may answer one request: each looks before it flips. */
const setToTodayFlag =
  (wanted: boolean): SyncThunk =>
  (dispatch, getState) => {
    if (getState().training.setToToday !== wanted) dispatch(shouldSetCurrentDate());
  };

/** The strip of days, tied to the store. */
export function DayStrip(props: CalendarDatesViewProps) {
  const dispatch = useAppDispatch();
  const setToToday = useAppSelector((state) => state.training.setToToday);
  return (
    <CalendarDatesView
      {...props}
      store={{
        setToToday,
        requestToday: () => dispatch(setToTodayFlag(true)),
        acknowledgeToday: () => dispatch(setToTodayFlag(false)),
        updateCalendar: (relabel, daysPast) => dispatch(updateCalendar(relabel, daysPast)),
      }}
    />
  );
}

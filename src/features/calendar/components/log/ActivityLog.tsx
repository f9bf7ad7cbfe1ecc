import { useState } from 'react';
import { today } from '@/lib/days';
import { selectCalendarDate } from '@/store/calendar/calendar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { MonthLog } from './MonthLog';
import { WeekLog } from './WeekLog';

interface Props {
  variant: 'generic' | 'marvo';
  /** Its cards are out of sight when the page opens. */
  isBelow: boolean;
}

/** The lower half of an overview. Marvo's can switch between a week and a month. */
export function ActivityLog({ variant, isBelow }: Props) {
  const dispatch = useAppDispatch();
  const [monthView, setMonthView] = useState(false);
  const scoreFlag = variant === 'marvo' ? 'active_crewlift' : 'show_crewlift_score';
  const showScore = useAppSelector((state) => selectUser(state)[scoreFlag]);

  const showMonth = variant === 'marvo' ? () => setMonthView(true) : undefined;
  const showWeek = () => {
    void dispatch(selectCalendarDate(today()));
    setMonthView(false);
  };

  return (
    <>
      {monthView ? (
        <MonthLog variant="marvo" showScore={showScore} toggleCalendar={showWeek} />
      ) : (
        <WeekLog variant={variant} isBelow={isBelow} showScore={showScore} toggleCalendar={showMonth} />
      )}
    </>
  );
}

import { useState } from 'react';
import type { Day } from '@/lib/days';
import { AddCalendarActivityModal } from './AddCalendarActivityModal';

/** The add sheet of Marvo's calendars. It takes no room and has no opener: members add from the nav bar. */
export function AddCalendarCard({ date }: { date?: Day }) {
  const [isVisible, setIsVisible] = useState(false);
  return <AddCalendarActivityModal inline displayModal={isVisible} date={date} onClose={() => setIsVisible(false)} />;
}

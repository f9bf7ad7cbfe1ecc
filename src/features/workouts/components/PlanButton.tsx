/*
 * Lets a member choose a day for a workout and confirms it with a toast. The button opens the date
 * picker, a chosen day goes to `onPlan`, and its answer decides whether the toast appears.
 * Planning itself, and telling about a failure, is up to the caller.
 */
import { useState } from 'react';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { capitalize } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { Toast } from '@/ui/feedback/Toast';
import { FloatingButton } from '@/ui/layout/FloatingButtons';
import { DatePicker } from '@/ui/sheets/DatePicker';

interface Props {
  /** Tells whether it worked. */
  onPlan: (day: Day) => Promise<boolean>;
}

/** Asks for the day on which to plan a workout, and says when it stands there. */
export function PlanButton({ onPlan }: Props) {
  // Without a login the button opens the demo notice, and the picker stays closed.
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const [asking, setAsking] = useState(false);
  // Hiding the toast clears `display` but keeps the day, so its text doesn't change while it goes
  // away.
  const [planned, setPlanned] = useState({ day: '', display: false });
  const confirm = async (day: Day) => {
    // The picker closes before the request, not after it, so the same choice can't be confirmed
    // twice while waiting.
    setAsking(false);
    if (await onPlan(day)) setPlanned({ day, display: true });
  };
  return (
    <>
      <FloatingButton
        shared
        colorPreset="secondary"
        text={strings('workout.plan_workout')}
        onPress={isLoggedIn ? () => setAsking(true) : ReactNavigationActions.demo_lightbox}
      />
      <DatePicker visible={asking} onConfirm={(day) => void confirm(day)} onCancel={() => setAsking(false)} />
      <Toast
        title={strings('workout.planned')}
        text={capitalize(dateText(planned.day, 'dddd D MMMM'))}
        display={planned.display}
        onHidden={() => setPlanned({ ...planned, display: false })}
      />
    </>
  );
}

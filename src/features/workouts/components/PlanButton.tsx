import { useState } from 'react';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { capitalize } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { Toast } from '@/ui/feedback/Toast';
import { FloatingButton } from '@/ui/layout/FloatingButtons';
import { DatePicker } from '@/ui/sheets/DatePicker';

const { start, end, title } = brand.colors.buttons.dark;
const dark = { colors: [start, end], titleColor: title } as const;

interface Props {
  /** Tells whether it worked. */
  onPlan: (day: Day) => Promise<boolean>;
  pale?: boolean;
}

/** Asks for the day on which to plan a workout, and says when it stands there. */
export function PlanButton({ onPlan, pale }: Props) {
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const [asking, setAsking] = useState(false);
  const [planned, setPlanned] = useState({ day: '', display: false });
  const confirm = async (day: Day) => {
    setAsking(false);
    if (await onPlan(day)) setPlanned({ day, display: true });
  };
  return (
    <>
      <FloatingButton
        {...(pale ? { colorPreset: 'secondary' } : dark)}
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

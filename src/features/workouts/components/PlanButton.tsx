import { useState } from 'react';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { FloatingButton } from '@/ui/layout/FloatingButtons';
import { DatePicker } from '@/ui/sheets/DatePicker';

const { start, end, title } = brand.colors.buttons.dark;
const dark = { colors: [start, end], titleColor: title } as const;

interface Props {
  onPlan: (day: Day) => void;
  pale?: boolean;
}

/** Asks for the day on which to plan a workout. */
export function PlanButton({ onPlan, pale }: Props) {
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const [asking, setAsking] = useState(false);
  const confirm = (day: Day) => {
    setAsking(false);
    onPlan(day);
  };
  return (
    <>
      <FloatingButton
        {...(pale ? { colorPreset: 'secondary' } : dark)}
        text={strings('workout.plan_workout')}
        onPress={isLoggedIn ? () => setAsking(true) : ReactNavigationActions.demo_lightbox}
      />
      <DatePicker visible={asking} onConfirm={confirm} onCancel={() => setAsking(false)} />
    </>
  );
}

/*
 * Lists the ways on from a program: one row to its plan, then one row for each kind of add-on that
 * kindsOf finds. Each row only navigates, handing the next screen what it needs. Without add-ons
 * the plan's row stands alone.
 */
import { StyleSheet, View } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { titleText } from '@/i18n/wordCase';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Icon } from '@/ui/images/Icon';
import { ListRow } from '@/ui/lists/ListRow';
import { RowsCard } from '@/ui/lists/RowsCard';
import { addOnTitle, kindsOf } from '../addOns';
import { openingWeek } from '../plan';

/**
 * Opens the plan on a single week chosen by openingWeek from the program's dates.
 */
function openPlan(program: ActiveProgramRecord) {
  const { id, status, start_date, end_date, period_type } = program;
  const { start, end } = openingWeek(start_date, end_date);
  // Two pairs of dates go along and must not be mixed up: startDate and endDate bound the week
  // shown first, programStartDate and programEndDate the whole program.
  ReactNavigationActions.active_program_details({
    ...{ id, startDate: start, endDate: end, programStatus: status, weekly: true },
    ...{ programStartDate: start_date, programEndDate: end_date, periodType: period_type },
  });
}

/**
 * Shared by all the rows, so that their icons sit on equal discs and the titles line up.
 */
const plate = (icon: ImageName) => (
  <View style={styles.plate}>
    <Icon icon={icon} size={20} color={brand.colors.primary} />
  </View>
);

interface Props {
  program: ActiveProgramRecord;
  /** What the plan is called on the program's page, or in a challenge. */
  title: 'workout_schedule' | 'challenge_tasks';
}

/** The ways to the plan, and to all that comes with the program. */
export function ScheduleCard({ program, title }: Props) {
  // The kind serves as the row's key, so kindsOf has to give each kind once.
  return (
    <RowsCard>
      <ListRow
        left={plate('calendar')}
        title={strings(`home.active_program.${title}`)}
        subtitle={strings('home.active_program.click_planning')}
        onPress={() => openPlan(program)}
      />
      {kindsOf(program).map((kind) => (
        <ListRow
          key={kind}
          left={plate('add_on')}
          title={titleText(addOnTitle(kind))}
          onPress={() => ReactNavigationActions.active_program_files({ product: program, type: kind })}
        />
      ))}
    </RowsCard>
  );
}

const styles = StyleSheet.create({
  plate: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: brand.colors.tint,
  },
});

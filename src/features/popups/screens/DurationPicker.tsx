/*
 * Asks for a duration in up to three columns and hands it to the route's callback on "Done". The
 * edited copy lives here, so closing in another way leaves the caller's values as they were.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { usePopup } from '@/ui/popups/usePopup';
import { DurationColumn } from '../components/DurationColumn';
import { ValuePopup } from '../components/ValuePopup';
import { hourSteps, sixtySteps } from '../durationSteps';

const columns = {
  hours: { name: 'hours', unit: 'hours_short', steps: hourSteps },
  minutes: { name: 'minutes', unit: 'minutes_shorter', steps: sixtySteps },
  seconds: { name: 'kit.seconds', unit: 'seconds_shorter', steps: sixtySteps },
} as const;

export function DurationPicker({ route: { params } }: ScreenProps<'duration_picker'>) {
  const popup = usePopup();
  // Read from the parameters once, with 0 for a missing part. A part without a column is kept too:
  // 45 seconds passed in without `setSeconds` come back as 45.
  const [duration, setDuration] = useState({
    hours: params.hours || 0,
    minutes: params.minutes || 0,
    seconds: params.seconds || 0,
  });

  // Replaces one part and leaves the others, so nothing is carried: minutes that wrap from 59 to 0
  // do not raise the hours.
  const column = (part: keyof typeof columns) => (
    <DurationColumn
      name={strings(columns[part].name)}
      unit={strings(columns[part].unit)}
      steps={columns[part].steps}
      value={duration[part]}
      onChange={(value) => setDuration({ ...duration, [part]: value })}
    />
  );

  return (
    <ValuePopup
      popup={popup}
      title={params.header}
      onDone={() => params.callback(duration)}
      onDelete={params.deleteFunction}
    >
      <View style={styles.columns}>
        {params.setHours ? column('hours') : null}
        {column('minutes')}
        {params.setSeconds ? column('seconds') : null}
      </View>
    </ValuePopup>
  );
}

/**
 * The 26 is the unit's minimum width of 20 plus the gap of 6 in `DurationColumn`, and must change
 * with them.
 */
const styles = StyleSheet.create({
  // Shifted by the last unit's width, so that the pills are centred.
  columns: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginRight: -26 },
});

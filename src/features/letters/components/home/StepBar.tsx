/*
 * Draws a numbered button for each week with lines between them, and names the chosen step below.
 * It keeps no state: `week` and `isOpen` come from the view, and a press goes back through
 * `choose`. Indexes start at 0 and the texts at 1, so a `week` of 2 reads as step 3.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/text/Text';
import { openGround } from '../../ground';
import type { ProgramView } from '../../useSchedule';
import { WeekButton } from './WeekButton';

/** The weeks of a program with a letter, as steps on a way. */
export function StepBar({ weeks, week, isOpen, choose }: ProgramView) {
  const step = strings('home.step');
  return (
    <View style={styles.bar}>
      <View role="tablist" style={styles.row}>
        {weeks.map((_, index) => (
          <Fragment key={index}>
            {index > 0 ? <View style={styles.connector} /> : null}
            <WeekButton
              text={String(index + 1)}
              label={`${step} ${index + 1}`}
              isOpen={isOpen(index)}
              isChosen={index === week}
              width={58}
              onPress={() => choose(index)}
            />
          </Fragment>
        ))}
      </View>
      <Text variant="h7">
        {step} {week + 1}
      </Text>
    </View>
  );
}

/**
 * The buttons ask for a width of 58 but may shrink, while a connector keeps at least 4, so the
 * lines stay visible in a crowded row.
 */
const styles = StyleSheet.create({
  bar: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  connector: { height: 6, flexGrow: 1, minWidth: 4, backgroundColor: openGround },
});

/*
 * Shows which parts of the letter are written, as a row of marks joined by lines, above a button
 * that opens the letter. drawProgress picks the upper half from the state of the schedule and the
 * letter, while the button is there in each case. The marks follow `written`, one boolean per part
 * in order, so its length sets how many there are.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { FailedState } from '@/ui/lists/LoadStates';
import { Text } from '@/ui/text/Text';
import { openGround } from '../../ground';
import { partTitle } from '../../letterParts';
import type { ProgramView } from '../../useSchedule';
import { PartMark } from '../PartMark';

interface Props {
  /**
   * Passed on as the `orderId` of the letter's screen.
   */
  programId: number;
  view: ProgramView;
}

/** How far the program's letter has come, and the way into it. */
export function LetterCard({ programId, view: { entries, written = [], letter } }: Props) {
  // The order of the checks matters. `entries` may still be undefined, so only a schedule known to
  // be empty gives the text about no tasks. A failed letter offers a retry only if no part is
  // known; parts that are known stay visible. Otherwise an empty `written` draws an empty row.
  function drawProgress() {
    if (entries?.length === 0) return <Text align="center">{strings('letters_home.no_tasks_now')}</Text>;
    if (written.length === 0 && letter.failed) return <FailedState compact onRetry={letter.onRefresh} />;
    return <Parts written={written} />;
  }

  return (
    <Card style={styles.card}>
      {drawProgress()}
      <GradientButton
        text={strings('home.to_my_letters')}
        size="medium"
        colorPreset="primary"
        onPress={() => ReactNavigationActions.qn_letter({ orderId: programId })}
      />
    </Card>
  );
}

/** None until it is known which are written. */
const Parts = ({ written }: { written: readonly boolean[] }) => (
  <View style={styles.parts}>
    {written.map((isDone, index) => (
      <Fragment key={index}>
        {index > 0 ? <View style={[styles.connector, isDone && styles.done]} /> : null}
        <View
          accessible
          role="img"
          aria-label={joinTexts([partTitle(index + 1), isDone && strings('notations.completed')])}
        >
          <PartMark number={index + 1} written={isDone} large />
        </View>
      </Fragment>
    ))}
  </View>
);

const { container_background, primary } = brand.colors;

/**
 * A line has the colour of the part it leads to: [true, false, true] gives a plain line before 2
 * and a coloured one before 3. The row's minimum height is that of a large mark, 40, so it keeps
 * its place while there are none.
 */
const styles = StyleSheet.create({
  card: { minHeight: 180, alignItems: 'center', justifyContent: 'space-evenly', gap: 16, backgroundColor: openGround },
  parts: { minHeight: 40, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  connector: { height: 6, flex: 1, backgroundColor: container_background },
  done: { backgroundColor: primary },
});

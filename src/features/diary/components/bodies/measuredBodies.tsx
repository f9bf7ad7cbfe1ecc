/*
 * Draws two bodies made of result rows: a test with its coach's instruction, and a set of body
 * measurements. The test leaves the choice and wording of its rows to the helpers in `testValues`,
 * while the measurements are worded here in the member's unit.
 */
import type { MeasureData, TestData } from '@/api/diary/records';
import { brand } from '@/config/style';
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { measurementText } from '@/i18n/unitTexts';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Section } from '@/ui/layout/Section';
import { ResultRow } from '@/ui/lists/ResultRow';
import { RowsCard } from '@/ui/lists/RowsCard';
import { Text } from '@/ui/text/Text';
import { questionsOf, testChange, testValueText } from '../../testValues';
import { Description } from '../detail/Description';

export function Test({ data }: { data: TestData }) {
  const { coach_instruction, coachinfo } = data;
  // Without an instruction the title is empty too, so no heading is asked for above a missing
  // text. Only rows of type 'value' lead to a details screen; the others get no press handler.
  return (
    <>
      <Description
        title={coach_instruction && strings('notations.comment')}
        text={coach_instruction}
        coachinfo={coachinfo}
      />
      <Section title={strings('notations.test_values')}>
        <RowsCard>
          {questionsOf(data).map((measurement) => (
            <ResultRow
              key={measurement.id}
              name={measurement.name}
              value={testValueText(measurement)}
              change={testChange(measurement)}
              onPress={
                measurement.type === 'value'
                  ? () => ReactNavigationActions.measurementDetails({ measurement })
                  : undefined
              }
            />
          ))}
        </RowsCard>
      </Section>
    </>
  );
}

export function Measurements({ data: { measures } }: { data: MeasureData }) {
  // The hook must run before the early return, because React needs the same hooks in each render.
  const unit = useUnits().measures;
  // Only a missing list hides the section; an empty one still draws the heading, with no rows.
  if (!measures) return null;
  // A change of 0 or none is left out, not shown as zero. It is drawn in the light text colour
  // whether it went up or down.
  return (
    <Section title={strings('notations.measurements')}>
      <RowsCard>
        {measures.map(({ id, measure, value, change, comment }) => (
          <ResultRow
            key={id}
            name={measure}
            value={measurementText(value, unit)}
            change={change ? { text: measurementText(change, unit), color: brand.colors.light_text } : undefined}
          >
            {comment ? (
              <Text variant="group">
                <Text variant="groupBold">{strings('notations.comment')}</Text> {comment}
              </Text>
            ) : null}
          </ResultRow>
        ))}
      </RowsCard>
    </Section>
  );
}

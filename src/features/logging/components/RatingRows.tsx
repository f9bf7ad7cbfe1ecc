/*
 * Draws two counted rows and one chosen from a list, all reading from `record`. Nothing is kept
 * here: a change goes to `update` with just the field concerned.
 */
import type { TorvaneDraft, TorvaneRecord } from '@/api/logging/torvaneRecords';
import { strings } from '@/i18n/strings';
import { intensityText } from '@/i18n/unitTexts';
import { Stepper } from '@/ui/fields/Stepper';
import { ControlRow, ValueRow } from '@/ui/fields/ValueRow';
import type { IconSource } from '@/ui/images/Icon';
import { askIntensity } from '../prompts';

/** Quantity, feeling and engagement, which only Torvane's log screen asks for. */
export function RatingRows({ record, update }: { record: TorvaneRecord; update: (fields: TorvaneDraft) => void }) {
  // The field's name becomes the key, so stepping `feeling` from 4 to 5 sends `{ feeling: 5 }`.
  // Both counts start at 1; `feeling` ends at 10, while `quantity` is given no maximum.
  const countRow = (field: 'quantity' | 'feeling', icon: IconSource, label: string, max?: number) => (
    <ControlRow icon={icon} label={label}>
      <Stepper label={label} value={record[field]} min={1} max={max} onChange={(value) => update({ [field]: value })} />
    </ControlRow>
  );
  // Used for the row and again as the title of the question it opens.
  const title = strings('workout.engagement');

  return (
    <>
      {countRow('quantity', 'repeat', strings('workout.activity_reps'))}
      {countRow('feeling', 'smiley', strings('workout.feeling'), 10)}
      <ValueRow
        icon="kcal"
        label={title}
        value={intensityText(record.engagement)}
        onPress={() => askIntensity(title, ['low', 'average', 'high'], (engagement) => update({ engagement }))}
      />
    </>
  );
}

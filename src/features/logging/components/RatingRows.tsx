import type { TorvaneDraft, TorvaneRecord } from '@/api/torvane/records';
import { strings } from '@/i18n/strings';
import { intensityText } from '@/i18n/unitTexts';
import { clamp } from '@/lib/numbers';
import type { IconSource } from '@/ui/images/Icon';
import { askIntensity } from '../prompts';
import { readWhole } from '../typed';
import { Stepper } from './Stepper';
import { ControlRow, ValueRow } from './ValueRow';

/** Quantity, feeling and engagement, which only Torvane's log screen asks for. */
export function RatingRows({ record, update }: { record: TorvaneRecord; update: (fields: TorvaneDraft) => void }) {
  const countRow = (field: 'quantity' | 'feeling', icon: IconSource, label: string, max = Number.MAX_SAFE_INTEGER) => (
    <ControlRow icon={icon} label={label}>
      <Stepper
        label={label}
        text={String(record[field])}
        onChangeText={(text) => update({ [field]: readWhole(text, 1, max) })}
        onStep={(step) => update({ [field]: clamp(record[field] + step, 1, max) })}
      />
    </ControlRow>
  );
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

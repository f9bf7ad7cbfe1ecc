/*
 * Lets the member enter a set of body measurements or edit an earlier one. Two loads feed the
 * form: the points that can be measured, from the store, and for an edit the stored measurement,
 * through `useEntryEditor`. What is typed is laid over what is stored, and `toMeasures` turns the
 * sum into what is sent.
 */
import type { MeasuredValue, StoredMeasurement } from '@/api/statistics/records';
import { useUnits } from '@/features/common/useUnits';
import { useEntryEditor } from '@/features/diary/useEntryEditor';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { type Day, today } from '@/lib/days';
import type { Editor } from '@/navigation/params/diary';
import type { ScreenProps } from '@/navigation/types';
import { showAlert } from '@/platform/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getMeasurepoints, loadMeasurement, sendMeasurements } from '@/store/me/measurements/actions';
import { EditorScreen } from '@/ui/layout/EditorScreen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { LongRows } from '@/ui/lists/LongRows';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { MeasureRow } from '../components/MeasureRow';
import { type MeasureFields, toFields, toMeasures } from '../measureFields';

export function Measurements({ route, navigation }: ScreenProps<'measurements'>) {
  // Any setting other than inches is treated as centimetres.
  const unit = useUnits().measures === 'inch' ? 'inch' : 'cm';
  // In another unit the numbers would mean other lengths, so the form starts over.
  return <MeasurementForm key={unit} unit={unit} params={route.params ?? {}} close={navigation.goBack} />;
}

interface Props {
  unit: string;
  params: Editor;
  close: () => void;
}

interface Draft {
  date: Day;
  /**
   * Kept as the service gave them. `toFields` turns them into field values in the form's unit at
   * each render.
   */
  stored: readonly MeasuredValue[];
  /** Only what the member has changed, so that the rest can follow what is stored. */
  typed: MeasureFields;
}

/** What the member measures in one go. An edit offers only what the measurement holds. */
function MeasurementForm({ unit, params, close }: Props) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ home }) => home.measurePoints);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(getMeasurepoints()));
  // Typed fields come last and so replace stored ones with the same id; untouched ones still show
  // their stored value.
  const fieldsOf = ({ stored, typed }: Draft): MeasureFields => ({ ...toFields(stored, unit), ...typed });
  // The day given by the route, or else today. It also stands in for a stored measurement that has
  // no date.
  const entryDay = () => params.date ?? today();
  const editor = useEntryEditor<StoredMeasurement, Draft>(params, {
    blank: () => ({ date: entryDay(), stored: [], typed: {} }),
    load: loadMeasurement,
    loadFailure: 'home.errors.load_measurement',
    toDraft: ({ date = entryDay(), measures }) => ({ date, stored: measures, typed: {} }),
    // The id in the route is sent along, and is undefined for a new measurement. The stored values
    // go into `toMeasures` beside the fields, as they do for `isEmpty`.
    save: (draft) => sendMeasurements(toMeasures(fieldsOf(draft), held, draft.stored, unit), draft.date, params.id),
  });
  const { date, stored, typed } = editor.draft;
  const fields = fieldsOf(editor.draft);
  // With points 1, 2 and 3 held and an edit that stores a value for 2, only 2 gets a row. A new
  // measurement offers all three.
  const points = params.id ? held.filter(({ id }) => stored.some(({ measure_id }) => measure_id === id)) : held;
  // Uses the same conversion as saving, so the send button is disabled exactly when there would be
  // nothing to send.
  const isEmpty = toMeasures(fields, held, stored, unit).length === 0;

  // Nothing to send means nothing to ask. Otherwise the member can stay, leave without saving, or
  // save.
  const leave = () => {
    if (isEmpty) return close();
    showAlert(strings('save_changes_question'), '', [
      { text: strings('cancel'), style: 'cancel' },
      { text: strings('no'), onPress: close },
      { text: strings('yes'), onPress: editor.save },
    ]);
  };

  // Points already held keep the form usable while they are loaded again, and even if that fails.
  // The entry itself must have loaded first.
  return (
    <EditorScreen
      title={strings('home.button_measurements')}
      backAction={leave}
      action={{ text: strings('send'), disabled: editor.loading || isEmpty, onPress: editor.save }}
      saving={editor.saving}
    >
      {editor.loading || (loading && held.length === 0) ? (
        <LoadingState />
      ) : failed && held.length === 0 ? (
        <FailedState onRetry={onRefresh} />
      ) : (
        <>
          <Text variant="h7">{dateText(date, 'dddd D MMMM')}</Text>
          <LongRows
            items={points}
            renderRow={({ id, name }) => (
              <MeasureRow
                key={id}
                name={name}
                unit={unit}
                field={fields[id]}
                onChange={(field) => editor.change({ typed: { ...typed, [id]: field } })}
              />
            )}
          />
        </>
      )}
    </EditorScreen>
  );
}

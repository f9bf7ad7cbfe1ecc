/*
 * Edits a period of injury, rest or sickness: its kind, first and last day, and a comment. The
 * entry editor holds the draft, which uses the letters and field names that saving needs, so a
 * loaded entry is translated once on arrival. Each field writes back only its own part, except the
 * two dates, which keep each other in order.
 */
import Bandage from 'lucide-react-native/icons/bandage';
import Bed from 'lucide-react-native/icons/bed';
import { StyleSheet } from 'react-native';
import { MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import type { ScreenProps } from '@/navigation/types';
import { getInjury_noState, saveInjury_noState } from '@/store/diary/entry/notes';
import { CommentBox } from '@/ui/fields/CommentBox';
import { DateRow } from '@/ui/fields/DateRow';
import { FormInput } from '@/ui/fields/FormInput';
import { EditorFrame } from '../components/editors/EditorFrame';
import { useEntryEditor } from '../useEntryEditor';

/** The service names a kind by a word, and is told it by a letter. */
const kinds = [
  { stored: 'injury', code: 'i' },
  { stored: 'rest', code: 'r' },
  { stored: 'sick', code: 's' },
] as const;

/**
 * The kind for a new entry, and also for a stored one whose word is not in the list.
 */
const usualKind: (typeof kinds)[number]['code'] = isWL(MARVO) ? 'r' : 'i';

export function InjuryNotationEditScene({ route: { params = {} } }: ScreenProps<'injuryNotation'>) {
  const editor = useEntryEditor(params, {
    // The day is read once, so that a new period starts and ends on the same date.
    blank: () => {
      const day = params.date ?? today();
      return { type: usualKind, startDate: day, endDate: day, comment: '' };
    },
    load: getInjury_noState,
    // A stored "sick" becomes "s" here, the value the picker and the save work with. A missing
    // description becomes an empty text, as the comment box needs a value.
    toDraft: (injury) => ({
      type: kinds.find(({ stored }) => stored === injury.type)?.code ?? usualKind,
      startDate: injury.start_date,
      endDate: injury.end_date,
      comment: injury.description ?? '',
    }),
    // The id comes from the route and not from the draft; it is undefined when the screen was
    // opened without one.
    save: (draft) => saveInjury_noState({ ...draft, id: params.id }),
  });
  const { draft, change } = editor;

  // The start may not lie after the end. With a period from the 5th to the 6th, moving the start
  // to the 8th also moves the end to the 8th, and moving the end to the 3rd pulls the start back
  // to the 3rd. Otherwise the spread of false adds nothing and the other date stays.
  return (
    <EditorFrame title={strings('edit_injury')} saveText={strings('save')} editor={editor}>
      <FormInput
        mode="picker"
        placeholder={strings('home.injury_notation_title')}
        icon={draft.type === 'r' ? Bed : Bandage}
        iconStyle={styles.icon}
        pickerValues={kinds.map(({ stored, code }) => ({
          id: code,
          value: code,
          title: strings(`home.${stored}_notation_title`),
        }))}
        value={draft.type}
        onChangeText={(type) => change({ type })}
        inputFieldStyle={styles.field}
        textStyle={styles.text}
      />
      <DateRow
        label={strings('shop.select_date')}
        sundayFirst
        value={draft.startDate}
        onChange={(startDate) => change({ startDate, ...(draft.endDate < startDate && { endDate: startDate }) })}
      />
      <DateRow
        label={strings('shop.select_end_date')}
        sundayFirst
        value={draft.endDate}
        onChange={(endDate) => change({ endDate, ...(endDate < draft.startDate && { startDate: endDate }) })}
      />
      <CommentBox returnCloses value={draft.comment} onChange={(comment) => change({ comment })} />
    </EditorFrame>
  );
}

const styles = StyleSheet.create({
  // As the rows below.
  field: { minHeight: 52 },
  icon: { marginRight: 10 },
  text: { ...brand.fonts.subTitle, fontSize: 14 },
});

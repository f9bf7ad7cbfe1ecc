import type { EntryId } from '@/api/diary/noteServices';
import type { StepsData } from '@/api/diary/records';
import type { ImageName } from '@/config/style';
import { type Day, today } from '@/lib/days';
import { parseDecimal } from '@/lib/numbers';
import type { Editor } from '@/navigation/params/diary';
import type { Id } from '@/navigation/route';
import type { Thunk } from '@/store/types';
import { CommentBox } from '@/ui/fields/CommentBox';
import { DateRow } from '@/ui/fields/DateRow';
import { useEntryEditor } from '../../useEntryEditor';
import { EditorFrame } from './EditorFrame';
import { NumberRow } from './NumberRow';

interface Props {
  params?: Editor;
  title: string;
  label: string;
  saveText: string;
  picture: ImageName;
  icon: ImageName;
  pad: 'number-pad' | 'decimal-pad';
  /** Turns the stored value into the one that the member sees. */
  shown?: (stored: number) => number;
  /** Turns what the member has typed into the value to store. */
  kept?: (text: string) => number | string;
  load: (id: Id) => Thunk<StepsData | null | undefined>;
  save: (value: number | string, entry: { id: EntryId; date: Day; description: string }) => Thunk<boolean>;
}

/** The editor of an entry that is one number, a comment and a day. */
export function ValueEditor({ params = {}, title, picture, saveText, load, save, ...rest }: Props) {
  const { shown = Number, kept = String, ...field } = rest;
  const editor = useEntryEditor(params, {
    blank: () => ({ stored: undefined as number | undefined, text: '', description: '', date: params.date ?? today() }),
    load,
    toDraft: ({ value, description, date }) => ({
      stored: value,
      text: String(shown(value)),
      description: description ?? '',
      date,
    }),
    save: ({ stored, text, ...entry }) => {
      // The shown value is rounded. One that was left alone goes back as it came.
      const isUntouched = stored !== undefined && text === String(shown(stored));
      return save(isUntouched ? stored : kept(text), { ...entry, id: params.id });
    },
  });
  const { draft, change } = editor;
  const incomplete = parseDecimal(draft.text) === null;

  return (
    <EditorFrame {...{ title, picture, saveText, editor, incomplete }}>
      <NumberRow
        {...field}
        value={draft.text}
        onChange={(text) => change({ text })}
        save={{ text: saveText, disabled: incomplete || editor.loading, onPress: editor.save }}
      />
      <CommentBox returnCloses value={draft.description} onChange={(description) => change({ description })} />
      <DateRow value={draft.date} onChange={(date) => change({ date })} />
    </EditorFrame>
  );
}

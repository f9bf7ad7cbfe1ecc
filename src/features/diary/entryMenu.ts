/*
 * Builds the edit and delete items for a diary entry and carries out what they do. entryMenu
 * decides which items appear, editActionOf picks the editor for the kind, and confirmDelete runs
 * the deletion. The screen hands in its dispatch and callbacks, so the editors and the deletion
 * can report back to it.
 */
import type { NotationKey, NotationKind } from '@/api/diary/notationServices';
import { entryStatus, type NotationRecord } from '@/api/diary/records';
import { QN } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { pageOnTop } from '@/navigation/AppNavigation';
import { ReactNavigationActions as open } from '@/navigation/ReactNavigationActions';
import { confirm } from '@/store/dialogs';
import { deleteNotation } from '@/store/diary/entry/actions';
import { setWorkoutAsCurrent } from '@/store/logging/currentWorkout';
import { makeRoom } from '@/store/logging/waitingDraft';
import type { AppDispatch } from '@/store/types';
import type { MenuItem } from '@/ui/sheets/BottomMenu';

/**
 * Kinds whose editors open alike, with an id, a date and a callback, mapped to the matching method
 * of the navigation actions.
 */
const editors = {
  measure: 'measurements',
  weight: 'weightNotation',
  padelrank: 'rankNotation',
  steps: 'stepsNotation',
  injury: 'injuryNotation',
  feeling: 'formNotation',
} as const;

interface Screen {
  dispatch: AppDispatch;
  editMode?: boolean;
  load: () => void;
  reload: () => void;
  onDeleted?: () => void;
}

/** Nothing for a kind that has no editor. */
function editActionOf(entry: NotationRecord, { dispatch, load, reload }: Screen): (() => void) | undefined {
  switch (entry.type) {
    case 'workout':
      return async () => {
        // Stops when makeRoom says no, before the current workout is replaced by this one.
        if (!(await dispatch(makeRoom()))) return;
        dispatch(setWorkoutAsCurrent(entry.data));
        open.logActivity({ callback: () => load() });
      };
    case 'task':
      return () => open.push('notation', { notation: entry, editMode: true });
    case 'test':
      // What a scanner has measured is not the member's to change.
      return entry.data.import_source === 'inbody' ? undefined : () => open.survey({ test: entry, callback: reload });
    case 'image':
      return () => open.imageNotation({ editedNotation: entry, callback: load });
    case 'knowledge':
    case 'torvaneapp_notation':
      return undefined;
    default: {
      const editor = editors[entry.type];
      return editor && (() => open[editor]({ id: entry.data.id, date: entry.data.date, callback: reload }));
    }
  }
}

/** Asks first, and then closes the screen without waiting for the answer. */
export async function confirmDelete(
  dispatch: AppDispatch,
  kind: NotationKind,
  data: NotationKey,
  onDeleted?: () => void,
) {
  const question = strings('notations.delete_confirmation_text');
  if (!(await confirm(strings('notations.delete_confirmation'), question, { destructive: true }))) return;
  // Started but not yet awaited, so the screen closes at once and onDeleted waits for a successful
  // result.
  const deleting = dispatch(deleteNotation(kind, data));
  // With what was typed there, too.
  pageOnTop().close();
  if (await deleting) onDeleted?.();
}

/** What members can do with an entry of their own. */
export function entryMenu(entry: NotationRecord, screen: Screen): MenuItem[] {
  const { status, coachinfo } = entry.data;
  const isPerformed = entryStatus(entry.data) === 'performed';
  // Entries that are planned or belong to a coach's program must count as performed and not be in
  // edit mode already; others are free to edit. A skipped program task gets no edit item, a
  // performed one does.
  const mayEdit = status === 'planned' || coachinfo ? isPerformed && !screen.editMode : true;
  const edit = mayEdit && editActionOf(entry, screen);
  // An entry that may be edited can still lack an editor, as a test from the inbody import does,
  // and then gets no edit item.
  const menu: MenuItem[] = edit ? [{ title: strings('notations.edit'), action: edit }] : [];
  if (screen.editMode || isWL(QN)) return menu;
  const remove = () => confirmDelete(screen.dispatch, entry.type, entry.data, screen.onDeleted);
  return [...menu, { title: strings('notations.delete'), color: brand.colors.error, action: remove }];
}

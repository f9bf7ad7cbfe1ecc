import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { useFailedPage } from '@/features/common/useFailedPage';
import type { TextKey } from '@/i18n/types';
import { useSubmit } from '@/lib/useSubmit';
import { pageOnTop } from '@/navigation/AppNavigation';
import type { Editor } from '@/navigation/params/diary';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { Id } from '@/navigation/route';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch } from '@/store/hooks';
import { latestFrom } from '@/store/sending';
import type { Thunk } from '@/store/types';
import { useLoad } from '@/ui/lists/useLoad';

interface Kind<Stored, Draft> {
  /** The fields of a new entry, as the editor opens. */
  blank: () => Draft;
  toDraft: (stored: Stored) => Draft;
  load: (id: Id) => Thunk<Stored | null | undefined>;
  /** What to say of an entry that can't be loaded. */
  loadFailure?: TextKey;
  /** Tells the member of a failure. */
  save: (draft: Draft) => Thunk<boolean>;
}

/** The life of an editor of one simple entry: load it, hold its fields, save them and leave. */
export function useEntryEditor<Stored, Draft>({ id, callback, returnRoute }: Editor, kind: Kind<Stored, Draft>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [blank] = useState(kind.blank);
  const [changes, setChanges] = useState<Partial<Draft>>({});
  const { result: opened, failed } = useLoad(id ? () => dispatch(kind.load(id)) : null, id);
  const { loadFailure } = kind;
  useFailedPage(failed, loadFailure ? 'home.errors.title' : 'failed', loadFailure ?? 'shop.retry_deliver_title');
  const draft = { ...(opened ? kind.toDraft(opened) : blank), ...changes };

  const close = useCloseRoute();

  function finish() {
    callback?.();
    dispatch(updateNotations());
    if (isWL(FENDRA) && returnRoute && navigation.isFocused())
      ReactNavigationActions.popTo(returnRoute.screen, returnRoute.params);
    else close();
  }
  const submit = useSubmit(async () => {
    const page = pageOnTop();
    // Another phone may have changed meanwhile what was left alone here.
    const stored = id ? await dispatch(latestFrom(kind.load(id))) : null;
    if (stored === undefined) return;
    const latest = stored ? { ...kind.toDraft(stored), ...changes } : draft;
    if (await page.goOn(() => dispatch(kind.save(latest)))) finish();
  });
  useDiscardQuestion(Object.keys(changes).length > 0, submit.busy, true);

  return {
    draft,
    change: (fields: Partial<Draft>) => setChanges((held) => ({ ...held, ...fields })),
    /** Until the entry has arrived, a save would overwrite it with the blank fields. */
    loading: Boolean(id) && !opened,
    saving: submit.busy,
    save: submit.run,
  };
}

import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { useSubmit } from '@/lib/useSubmit';
import { pageOnTop } from '@/navigation/AppNavigation';
import type { Editor } from '@/navigation/params/diary';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { Id } from '@/navigation/route';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { showMessage } from '@/store/dialogs';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';

interface Kind<Stored, Draft> {
  /** The fields of a new entry, as the editor opens. */
  blank: () => Draft;
  toDraft: (stored: Stored) => Draft;
  load: (id: Id) => Thunk<Stored | undefined>;
  /** What to say of an entry that can't be loaded. */
  loadFailure?: TextKey;
  /** Tells the member of a failure. */
  save: (draft: Draft) => Thunk<boolean>;
}

/** The life of an editor of one simple entry: load it, hold its fields, save them and leave. */
export function useEntryEditor<Stored, Draft>({ id, callback, returnRoute }: Editor, kind: Kind<Stored, Draft>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [opened, setOpened] = useState(kind.blank);
  const [changes, setChanges] = useState<Partial<Draft>>({});
  const draft = { ...opened, ...changes };
  const [loadedId, setLoadedId] = useState<Id>();

  const close = useCloseRoute();

  const load = useEffectEvent(async (entryId: Id) => {
    const stored = await dispatch(kind.load(entryId));
    if (!stored) {
      return kind.loadFailure
        ? showMessage(strings('home.errors.title'), strings(kind.loadFailure), () => close())
        : showMessage(strings('failed'), strings('shop.retry_deliver_title'), () => close());
    }
    setOpened(kind.toDraft(stored));
    setChanges({});
    setLoadedId(entryId);
  });
  useEffect(() => {
    if (id) void load(id);
  }, [id]);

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
    const stored = id && (await dispatch(kind.load(id)));
    const latest = stored ? { ...kind.toDraft(stored), ...changes } : draft;
    if (await page.goOn(() => dispatch(kind.save(latest)))) finish();
  });
  useDiscardQuestion(Object.keys(changes).length > 0, submit.busy, true);

  return {
    draft,
    change: (fields: Partial<Draft>) => setChanges((held) => ({ ...held, ...fields })),
    /** Until the entry has arrived, a save would overwrite it with the blank fields. */
    loading: Boolean(id) && loadedId !== id,
    saving: submit.busy,
    save: submit.run,
  };
}

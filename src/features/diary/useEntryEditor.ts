import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { Editor } from '@/navigation/params/diary';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { Id } from '@/navigation/route';
import { showFailure, showMessage } from '@/store/alerts';
import { updateNotations } from '@/store/home/diary/updateNotations';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';

interface Kind<Stored, Draft> {
  /** The fields of a new entry. */
  blank: Draft;
  toDraft: (stored: Stored) => Draft;
  /** Both reject on a failure. */
  load: (id: Id) => Thunk<Stored>;
  save: (draft: Draft) => Thunk<unknown>;
}

/** The life of an editor of one simple entry: load it, hold its fields, save them and leave. */
export function useEntryEditor<Stored, Draft>({ id, callback, returnRoute }: Editor, kind: Kind<Stored, Draft>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [draft, setDraft] = useState(kind.blank);
  const [loadedId, setLoadedId] = useState<Id>();

  // The member may have left while a request was under way.
  const close = () => navigation.isFocused() && navigation.goBack();

  const load = useEffectEvent((entryId: Id) =>
    dispatch(kind.load(entryId)).then(
      (stored) => {
        setDraft(kind.toDraft(stored));
        setLoadedId(entryId);
      },
      () => showMessage(strings('failed'), strings('shop.retry_deliver_title'), close),
    ),
  );
  useEffect(() => {
    if (id) void load(id);
  }, [id]);

  function finish() {
    callback?.();
    dispatch(updateNotations());
    if (!navigation.isFocused()) return;
    if (isWL(FENDRA) && returnRoute) ReactNavigationActions.popTo(returnRoute.screen, returnRoute.params);
    else close();
  }
  const submit = useSubmit(() => dispatch(kind.save(draft)).then(finish, showFailure));

  return {
    draft,
    change: (fields: Partial<Draft>) => setDraft((held) => ({ ...held, ...fields })),
    /** Until the entry has arrived, a save would overwrite it with the blank fields. */
    loading: Boolean(id) && loadedId !== id,
    saving: submit.busy,
    save: submit.run,
  };
}

import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AnyNotationData, NotationRecord } from '@/api/diary/records';
import type { RouteParams } from '@/navigation/types';
import { showFailure } from '@/store/dialogs';
import { getNotation, resetNotation } from '@/store/diary/entry/actions';
import { notationKey } from '@/store/diary/entry/reducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useReturn } from '@/ui/lists/useReturn';

export const isKnowledge = (data: object): boolean => 'isKnowledge' in data && Boolean(data.isKnowledge);

/** The entry that a detail screen was opened with, under whatever has been loaded of it since. */
export function useNotation({ notation, refreshSource }: RouteParams['notation']) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const given = notation as NotationRecord & { id?: number };
  const id = given.data.id ?? given.id;
  const { type } = given;
  const isTemplate = isKnowledge(given.data);
  const stored = useAppSelector((state) => state.notation.notations[notationKey(type, id, isTemplate)]);
  // What the store holds at the opening may be older than what the screen was given.
  const [leftOver] = useState(stored);
  // Kept here, since another screen of the same entry drops it from the store when it closes.
  const [loaded, setLoaded] = useState<AnyNotationData>();
  if (stored && stored !== leftOver && stored !== loaded) setLoaded(stored);

  const isReference = !loaded && Object.keys(given.data).every((key) => key === 'id' || key === 'isKnowledge');

  const load = async (quietly = false) => (id ? dispatch(getNotation(id, type, isTemplate, quietly)) : given.data);

  async function show(quietly = false): Promise<void> {
    const record = await load(quietly);
    // Without a connection, what is held stays readable.
    const isLost = record === null || (!record && isReference);
    if (!isLost || !navigation.isFocused()) return;
    // The page has nothing to show, and closes: at a return, nothing has been said of it.
    if (quietly && record === undefined) showFailure();
    navigation.goBack();
  }
  useReturn(() => show(true));

  function reload(quietly = false): Promise<void> {
    refreshSource?.();
    return show(quietly);
  }

  const open = useEffectEvent(() => reload());
  useEffect(() => {
    if (!id) return;
    void open();
    return () => void dispatch(resetNotation(id, type, isTemplate));
  }, [dispatch, id, type, isTemplate]);

  return {
    entry: { ...given, data: { ...given.data, ...loaded } } as NotationRecord,
    onlyIdIsKnown: id !== undefined && isReference,
    /** Loads the entry again, after a save: a failure that was told would seem to be the save's. */
    load: () => load(true),
    /** The same, but the opener refreshes its copy too, and the screen closes when there is nothing to show. */
    reload: () => reload(true),
  };
}

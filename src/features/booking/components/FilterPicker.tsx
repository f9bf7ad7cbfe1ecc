/*
 * Lets the member search a list of choices and tick or untick them, with a button in the top bar
 * that clears the lot. What is chosen lives with the caller: a tap reports the item and its new
 * state through `onToggle`, and the check marks follow once the caller hands back a changed
 * `chosen`. The search text is the picker's own state and narrows the rows without touching what
 * is chosen.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import type { FilterKind } from '@/store/booking/classFilter';
import { TopBar } from '@/ui/bars/TopBar';
import { CheckMark } from '@/ui/fields/Checkbox';
import { SearchField } from '@/ui/fields/SearchField';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import type { ListStates } from '@/ui/lists/listBehaviour';

interface Choice {
  id: number | string;
  name: string;
}

interface Props<Item> extends Pick<ListStates, 'loading' | 'failed' | 'onRefresh'> {
  kind: FilterKind;
  choices: readonly Item[];
  /** The ids of what is chosen. */
  chosen: readonly Choice['id'][];
  onToggle: (choice: Item, chosen: boolean) => void;
  onClear: () => void;
  /** Chosen by itself the first time that nothing is. After that an empty choice stays empty. */
  usual?: Item;
}

const texts: Record<FilterKind, Record<'title' | 'placeholder' | 'nothing', TextKey>> = {
  gym: {
    title: 'vdl.booking.gym_title',
    placeholder: 'vdl.gyms.search_placeholder',
    nothing: 'vdl.gyms.no_gyms_placeholder',
  },
  workoutType: {
    title: 'vdl.booking.training_title',
    placeholder: 'vdl.booking.training_title',
    nothing: 'vdl.booking.no_results_with_filter',
  },
  instructor: {
    title: 'vdl.booking.instructors_title',
    placeholder: 'vdl.booking.search_instructor_placeholder',
    nothing: 'vdl.booking.search_no_matching_instructors',
  },
};

/** Picks any number of gyms, workout types or instructors. Each tap counts at once. */
export function FilterPicker<Item extends Choice>(props: Props<Item>) {
  const { kind, choices, chosen, onToggle, onClear, usual, ...states } = props;
  const { title, placeholder, nothing } = texts[kind];

  const offersUsual = useRef(true);
  // As an effect event it reads the newest `chosen`, `usual` and `onToggle` without making the
  // effect depend on the callback. While something is chosen, or `usual` has not arrived, it
  // returns with the offer still open for a later run.
  const offerUsual = useEffectEvent(() => {
    if (chosen.length > 0 || !offersUsual.current || !usual) return;
    // Closed before `onToggle`, because the new `chosen` that follows runs the effect again. With
    // the flag down, a later clearing stays empty.
    offersUsual.current = false;
    onToggle(usual, true);
  });
  // `usual` may come after the first render, so its id is watched too. The id rather than the
  // object, so that a new object for the same item does not run this again.
  useEffect(() => offerUsual(), [chosen, usual?.id]);

  const [search, setSearch] = useState('');
  // Both sides are lowered, so "YO" finds "Hatha Yoga". An untouched field holds '', which is part
  // of any name, and the whole list shows.
  const found = choices.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar title={strings(title)} buttons={[{ text: strings('clear'), action: onClear }]} />
      <SearchField text={search} placeholder={strings(placeholder)} onChangeText={setSearch} style={styles.search} />
      <KeyboardRoom>
        <List
          {...states}
          data={found}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => {
            // `includes` compares strictly: 5 is not found among ['5'], so the ids in `chosen`
            // need the same type as those of the choices.
            const isChosen = chosen.includes(item.id);
            return (
              <ListRow
                role="checkbox"
                aria-checked={isChosen}
                title={item.name}
                onPress={() => onToggle(item, !isChosen)}
                right={<CheckMark round checked={isChosen} />}
                divider
              />
            );
          }}
          empty={{ icon: 'search', text: strings(nothing), style: { flexGrow: 0 } }}
        />
      </KeyboardRoom>
    </Screen>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: 16, marginTop: 16, marginBottom: 8 } });

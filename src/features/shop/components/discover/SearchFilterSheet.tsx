/*
 * Shows the search filters as groups of choices in a sheet. It holds no filters itself: each press
 * builds a new filter object from the current one and hands it to `onChange`, and the parent has
 * to pass it back for the choice to show. Type and equipment hold one value at most, tags and
 * levels hold several, and duration is a range.
 */
import type { ShopKind } from '@/api/shop/records';
import { strings } from '@/i18n/strings';
import {
  activityTypes,
  durations,
  hasDuration,
  levels,
  noFilters,
  type SearchFilters,
  toggleDuration,
  toggled,
} from '../../searchFilters';
import { FilterFrame, FilterGroup } from '../FilterFrame';

interface Props {
  visible: boolean;
  filters: SearchFilters;
  /** The kind that the page is all about. */
  type?: ShopKind;
  onChange: (filters: SearchFilters) => void;
  /** "Done" searches; a sheet that is merely closed does not. */
  onDone: () => void;
  onClose: () => void;
}

export function SearchFilterSheet({ visible, filters, type, onChange, onDone, onClose }: Props) {
  // `duration` is a pair of indexes into the choices, both ends included: [1, 3] marks 1, 2 and 3.
  const { duration, equipment } = filters;
  // Keys set to undefined also overwrite, which is how a single filter is cleared. Picking a type
  // without durations drops the range this way, so it can't stay on while its group is hidden.
  const set = (change: Partial<SearchFilters>) => onChange({ ...filters, ...change });
  // Pressing the held value again lets go of it. The strict comparison keeps false, a real choice
  // for equipment, apart from undefined, which means no choice: false pressed on undefined gives
  // false, and pressed once more gives undefined.
  const only = <Value,>(held: Value | undefined, value: Value) => (held === value ? undefined : value);

  return (
    <FilterFrame
      visible={visible}
      onClose={onClose}
      closeOnBackdrop={false}
      clear={{ text: strings('discover.clear'), onPress: () => onChange(noFilters) }}
      done={{ text: strings('discover.done'), onPress: onDone }}
    >
      {type ? null : (
        <FilterGroup
          title={strings('shop.type')}
          choices={(['workout', 'program'] as const).map((value) => ({
            value,
            text: strings(`shop.product_type.${value}`),
          }))}
          isChosen={(value) => value === filters.type}
          onPress={(value) =>
            set({ type: only(filters.type, value), duration: hasDuration(value) ? duration : undefined })
          }
        />
      )}
      <FilterGroup
        title={strings('discover.activity_type')}
        choices={activityTypes()}
        isChosen={(tag) => filters.tags.includes(tag)}
        onPress={(tag) => set({ tags: toggled(filters.tags, tag) })}
      />
      {hasDuration(type ?? filters.type) ? (
        <FilterGroup
          title={strings('discover.duration_in_minutes')}
          choices={durations()}
          isChosen={(index) => !!duration && duration[0] <= index && index <= duration[1]}
          onPress={(index) => set({ duration: toggleDuration(duration, index) })}
        />
      ) : null}
      <FilterGroup
        title={strings('discover.level')}
        choices={levels()}
        isChosen={(level) => filters.levels.includes(level)}
        onPress={(level) => set({ levels: toggled(filters.levels, level) })}
      />
      <FilterGroup
        title={strings('discover.equipment_needed')}
        choices={[
          { value: false, text: strings('discover.filters.body_weight') },
          { value: true, text: strings('discover.filters.equipment') },
        ]}
        isChosen={(value) => value === equipment}
        onPress={(value) => set({ equipment: only(equipment, value) })}
      />
    </FilterFrame>
  );
}

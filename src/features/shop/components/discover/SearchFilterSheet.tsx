import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ShopKind } from '@/api/shop/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Chip } from '@/ui/buttons/Chip';
import { TextButton } from '@/ui/buttons/TextButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';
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

const { primary, highlight } = brand.colors;

export function SearchFilterSheet({ visible, filters, type, onChange, onDone, onClose }: Props) {
  const { height } = useWindowDimensions();
  const { duration, equipment } = filters;
  const set = (change: Partial<SearchFilters>) => onChange({ ...filters, ...change });
  const only = <Value,>(held: Value | undefined, value: Value) => (held === value ? undefined : value);

  return (
    <BottomSheet visible={visible} onClose={onClose} closeOnBackdrop={false} label={strings('discover.filter')}>
      <View style={styles.head}>
        <TextButton
          text={strings('discover.clear')}
          color={primary}
          showArrow={false}
          onPress={() => onChange(noFilters)}
        />
        <Text role="heading" variant="header">
          {strings('discover.filter')}
        </Text>
        <TextButton text={strings('discover.done')} color={highlight} showArrow={false} onPress={onDone} />
      </View>
      <ScrollView style={{ maxHeight: height / 1.5 }} contentContainerStyle={styles.groups}>
        {type ? null : (
          <Group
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
        <Group
          title={strings('discover.activity_type')}
          choices={activityTypes()}
          isChosen={(tag) => filters.tags.includes(tag)}
          onPress={(tag) => set({ tags: toggled(filters.tags, tag) })}
        />
        {hasDuration(type ?? filters.type) ? (
          <Group
            title={strings('discover.duration_in_minutes')}
            choices={durations()}
            isChosen={(index) => !!duration && duration[0] <= index && index <= duration[1]}
            onPress={(index) => set({ duration: toggleDuration(duration, index) })}
          />
        ) : null}
        <Group
          title={strings('discover.level')}
          choices={levels()}
          isChosen={(level) => filters.levels.includes(level)}
          onPress={(level) => set({ levels: toggled(filters.levels, level) })}
        />
        <Group
          title={strings('discover.equipment_needed')}
          choices={[
            { value: false, text: strings('discover.filters.body_weight') },
            { value: true, text: strings('discover.filters.equipment') },
          ]}
          isChosen={(value) => value === equipment}
          onPress={(value) => set({ equipment: only(equipment, value) })}
        />
      </ScrollView>
    </BottomSheet>
  );
}

interface GroupProps<Value> {
  title: string;
  choices: readonly { value: Value; text: string }[];
  isChosen: (value: Value) => boolean;
  onPress: (value: Value) => void;
}

const Group = <Value,>({ title, choices, isChosen, onPress }: GroupProps<Value>) => (
  <View style={styles.group}>
    <Text role="heading" variant="header">
      {title}
    </Text>
    <View style={styles.chips}>
      {choices.map(({ value, text }) => (
        <Chip key={text} role="checkbox" text={text} chosen={isChosen(value)} onPress={() => onPress(value)} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 8,
  },
  groups: { gap: 20, padding: 16, paddingBottom: 32 },
  group: { gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

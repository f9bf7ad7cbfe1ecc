import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Chip } from '@/ui/buttons/Chip';
import { TextButton } from '@/ui/buttons/TextButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';
import type { FilterSection } from './sections';

interface Props {
  visible: boolean;
  sections: readonly FilterSection[];
  /** The keys of the filters that are on. */
  chosen: readonly string[];
  /** How many products they find; none while no filter is on. */
  hits?: number;
  onToggle: (key: string) => void;
  onClear: () => void;
  onClose: () => void;
}

const { primary, highlight, light_text } = brand.colors;

/** Every filter of a shop, with the number of products that it leaves. */
export function FilterSheet({ visible, sections, chosen, hits, onToggle, onClear, onClose }: Props) {
  const { height } = useWindowDimensions();
  const isShown = (under: string | undefined) => !under || chosen.includes(under);
  return (
    <BottomSheet visible={visible} onClose={onClose} label={strings('discover.filter')}>
      <View style={styles.head}>
        <TextButton text={strings('clear_all')} color={primary} showArrow={false} onPress={onClear} />
        <Text role="heading" variant="header">
          {strings('discover.filter')}
        </Text>
        <TextButton text={strings('done')} color={highlight} showArrow={false} onPress={onClose} />
      </View>
      <Text role="status" align="center" color={light_text}>
        {hits === undefined
          ? strings('filters.result.no_filter')
          : strings('filters.result.nbr_of_hits', { nbrOfHits: hits })}
      </Text>
      <ScrollView style={{ maxHeight: height * 0.7 }} contentContainerStyle={styles.sections}>
        {sections.map(({ title, filters }) => (
          <View key={title} style={styles.section}>
            <Text role="heading" variant="header">
              {title}
            </Text>
            <View style={styles.filters}>
              {filters
                .filter(({ under }) => isShown(under))
                .map(({ key, name }) => (
                  <Chip
                    key={key}
                    role="checkbox"
                    text={name}
                    chosen={chosen.includes(key)}
                    onPress={() => onToggle(key)}
                  />
                ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 8,
  },
  sections: { gap: 20, padding: 16 },
  section: { gap: 12 },
  filters: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

/*
 * Shows the avatar's categories as a row of tabs that scrolls sideways, with the chosen one
 * marked. It keeps no choice of its own: a press hands the category to onChange, and the mark
 * moves once the parent passes it back as the value.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';
import { type Category, categories } from '../../avatar';

interface Props {
  /**
   * Compared by identity, so it has to be one of the objects in categories. An equal copy would
   * mark no tab.
   */
  value: Category;
  onChange: (category: Category) => void;
}

export function CategoryStrip({ value, onChange }: Props) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      <View role="tablist" style={styles.row}>
        {categories.map((category) => {
          // The name leads to both the text and the picture, so a new category needs a text key
          // and an image that follow these patterns.
          const label = strings(`home.profile.avatar.${category.name}`);
          const isChosen = category === value;
          return (
            <Touchable
              key={category.name}
              role="tab"
              label={label}
              aria-selected={isChosen}
              onPress={() => onChange(category)}
              style={styles.category}
            >
              <View style={[styles.disc, isChosen && styles.chosen]}>
                <Picture name={`avatar_${category.name}`} size={32} color={brand.colors.white} />
              </View>
              <ScalingText variant="tabText">{label}</ScalingText>
            </Touchable>
          );
        })}
      </View>
    </ScrollView>
  );
}

/**
 * A ScrollView grows and shrinks by default. Both are switched off, so that the strip keeps the
 * height of its row. A disc 50 wide with a radius of 25 is a full circle.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: brand.colors.container_background },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  category: { alignItems: 'center', gap: 4 },
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: brand.colors.text.dark,
  },
  chosen: { backgroundColor: brand.colors.primary },
});

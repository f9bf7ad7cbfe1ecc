/*
 * Draws a pill-shaped button with a calendar picture, a caption and a day. Whether it looks
 * selected is up to the caller, and a press is only passed on.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  label: string;
  /**
   * Shown and read out just as it is given; no formatting happens here.
   */
  date: string;
  isSelected: boolean;
  onPress: () => void;
}

/** One end of a period. */
export function DateInput({ label, date, isSelected, onPress }: Props) {
  // The label joins caption and day, so that assistive technology gets both as one name for the
  // button.
  return (
    <Touchable
      label={`${label}, ${date}`}
      aria-pressed={isSelected}
      onPress={onPress}
      style={[styles.field, isSelected && styles.selected]}
    >
      <Picture name="statistic_calendar" size={18} color={brand.colors.primary} />
      <Text size={12} color={brand.colors.light_text}>
        {label}
      </Text>
      <Text variant="h7">{date}</Text>
    </Touchable>
  );
}

const { greyBackground, selectedBackground, detailedChart } = brand.colors.statistics;

/**
 * The border is there in both states and merely changes from transparent to a colour, so selecting
 * a field does not shift its content.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: brand.pillRadius,
    backgroundColor: greyBackground,
  },
  selected: { borderColor: detailedChart.indicator, backgroundColor: selectedBackground },
});

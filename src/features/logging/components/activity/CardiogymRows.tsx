/*
 * Lists the machines of a gym-cardio session as tappable cards, with a button below for adding
 * another. It holds no rows of its own: a tap reports the card's index through onOpen, and the
 * button opens the activity picker with onAdd as its callback. The owner of the rows then decides
 * what to open or append. The texts of a card are made once and used both on screen and in its
 * accessibility label.
 */
import { StyleSheet, View } from 'react-native';
import type { ActivityType } from '@/api/logging/catalogueRecords';
import type { CardiogymActivity } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText, distanceText, numberText } from '@/i18n/unitTexts';
import { clockText } from '@/lib/seconds';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { selectPreferences } from '@/store/user/selectors';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * Builds the secondary line of a card. The duration is left out because the card gives it a line
 * of its own.
 */
function figuresOf({ distance, kcal, level }: CardiogymActivity, unit: string): string {
  // Each && leaves a falsy entry where an amount is missing or 0, so a row with kcal 0 puts a bare
  // 0 in the list and not a text about zero calories.
  const figures = [
    distance && distanceText(distance, unit),
    kcal && amountText(kcal, strings('home.kcal')),
    level && `${strings('home.level')} ${numberText(level)}`,
  ];
  return joinTexts(figures, ' · ');
}

interface Props {
  rows: readonly CardiogymActivity[];
  /**
   * Gets the position in rows. That position is also the React key, so cards are told apart by
   * place and not by identity.
   */
  onOpen: (index: number) => void;
  onAdd: (type: ActivityType) => void;
}

export function CardiogymRows({ rows, onOpen, onAdd }: Props) {
  // Affects the wording of the distance alone; the rows themselves are not converted here.
  const unit = useAppSelector(selectPreferences).unit_distance;
  return (
    <>
      <SectionHeader title={strings('log_activity.added_activities')} style={styles.heading} />
      {rows.map((row, index) => {
        // If this comes out empty, the card leaves out the line altogether and keeps no blank
        // space for it.
        const figures = figuresOf(row, unit);
        const time = clockText(row.duration);
        return (
          <Touchable
            key={index}
            label={joinTexts([row.activity, `${strings('home.time')} ${time}`, figures])}
            onPress={() => onOpen(index)}
            style={styles.card}
          >
            <Text variant="h5">{row.activity}</Text>
            <View style={styles.time}>
              <Picture name="duration" size={18} color={brand.colors.primary} />
              <Text variant="subTitle" style={styles.grow}>
                {strings('home.time')}
              </Text>
              <Text variant="h5">{time}</Text>
            </View>
            {figures ? <Text color={brand.colors.light_text}>{figures}</Text> : null}
          </Touchable>
        );
      })}
      <OutlineButton
        text={strings('log_activity.add_cardiogym_activity')}
        size="medium"
        color={brand.colors.primary}
        onPress={() => ReactNavigationActions.selectActivity({ typeFilter: 'cardiogym', callback: onAdd })}
        style={styles.add}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 0, paddingTop: 12, paddingBottom: 0 },
  card: { ...brand.styles.field, gap: 6, padding: 16 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  add: { marginTop: 4, marginBottom: 8 },
});

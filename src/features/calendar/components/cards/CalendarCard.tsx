/*
 * Shows an entry that has no photo as an icon beside a title and a value. `noteTexts` words the
 * entry for one particular day, and that day is settled here first, because an injury reads
 * differently as time passes. The look of the variant decides the sizes, the rest icon and whether
 * an injury stops at its end. The tap and the menu are handled by `CardShell`.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { openNotation } from '@/navigation/openNotation';
import { useAppSelector } from '@/store/hooks';
import { selectPreferences } from '@/store/user/selectors';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { noteTexts } from '../../noteTexts';
import { CardShell } from './CardShell';
import { CardTitle } from './CardTitle';
import { cardLooks, raised } from './cardLooks';
import type { CardProps } from './cardProps';
import { useCardMenu } from './useCardMenu';

/** The small card of a weight, steps, measurements, a feeling, a rank or an injury. */
export function CalendarCard({ activity, variant, selectedDate, displayDates, isRaised, doRefresh }: CardProps) {
  // Undefined as long as there are no preferences, and handed on as such.
  const weightUnit = useAppSelector((state) => selectPreferences(state)?.unit_weight);
  const menu = useCardMenu('note', variant, activity, doRefresh);
  const look = cardLooks[variant];

  const injury = activity.type === 'injury' ? activity.data : undefined;
  const today = useToday();
  const listDay = selectedDate ?? today;
  // With an injury that ended on the 10th, a list for the 12th counts to the 10th in Fendra but to
  // the 12th in the other looks. A list for the 8th counts to the 8th in all of them.
  const day = injury && look.injuryEnds && injury.end_date < listDay ? injury.end_date : listDay;
  const texts = noteTexts(activity, day, weightUnit);
  // An entry without texts gets no card. The return has to stay below the hooks, which must run in
  // the same order on every render.
  if (!texts) return null;

  // An injury is dated by the day it was counted to, any other entry by its own date.
  const date = displayDates ? (injury ? day : activity.data.date) : undefined;
  const compact = variant === 'fendra';
  // The tap passes on `selectedDate` as it came, so without one the opened page gets undefined and
  // not today.
  return (
    <CardShell
      texts={[texts.title, texts.value, date]}
      menu={menu}
      onPress={() => openNotation(activity, selectedDate)}
      style={[styles.row, look.frame, isRaised && raised]}
    >
      <View style={[styles.box, { width: look.picture }, compact && { height: look.picture }]}>
        <Picture name={look.restIcon && injury?.value === 'rest' ? 'log_rest' : texts.icon} size={compact ? 36 : 44} />
      </View>
      <View style={styles.texts}>
        <CardTitle variant={variant} title={texts.title} date={date} />
        {texts.value ? (
          <Text color={brand.colors.text.dark} numberOfLines={1}>
            {texts.value}
          </Text>
        ) : null}
      </View>
    </CardShell>
  );
}

/**
 * The height of 46 holds for the wide boxes; Fendra overrides it with its picture size of 54,
 * which makes the box square.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { height: 46, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 3 },
});

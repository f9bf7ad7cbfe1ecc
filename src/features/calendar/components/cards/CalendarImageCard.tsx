/*
 * Shows an entry with its picture, title, figures and, where the look allows it, a last line with
 * words and reactions. The record is first reduced to its card data, from which the title, the
 * state and the figures are then derived. The state depends on today, so the same entry can change
 * its state when the day does. `CardShell` receives the texts for a screen reader and handles the
 * tap and the menu.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { programOf } from '@/features/diary/entryTitle';
import { shownName } from '@/i18n/shownName';
import { findString, strings } from '@/i18n/strings';
import { openNotation } from '@/navigation/openNotation';
import { useAppSelector } from '@/store/hooks';
import { selectPreferences } from '@/store/user/selectors';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { type CardData, cardData, cardTitle, displayState } from '../../entries';
import { figuresOf } from '../../figures';
import { ActivityPicture } from './ActivityPicture';
import { CardShell } from './CardShell';
import { CardTitle } from './CardTitle';
import { cardLooks, raised } from './cardLooks';
import type { CardProps } from './cardProps';
import { IconText } from './IconText';
import { useCardMenu } from './useCardMenu';

/**
 * The program comes first, then the member's comment in quotes, then the description. An empty
 * text counts as missing and lets the next one through.
 */
const ownWords = (data: CardData) =>
  programOf(data) || (data.comment ? strings('kit.quoted', { text: data.comment }) : data.description);

/** The card of a workout, a task, a test, a picture or a Torvane activity. */
export function CalendarImageCard(props: CardProps) {
  const { activity, variant, showScore = false, isRaised, hideDetails } = props;
  const distanceUnit = useAppSelector((state) => selectPreferences(state)?.unit_distance);
  const menu = useCardMenu('image', variant, activity, props.doRefresh);
  const look = cardLooks[variant];

  const data = cardData(activity);
  const title = cardTitle(data);
  const state = displayState(data, useToday());
  const date = props.displayDates ? data.date : undefined;
  // The names also serve as keys below, so two figures of one entry must not share a name.
  const figures = figuresOf(data, showScore, distanceUnit).filter(({ name }) => !hideDetails || name === 'duration');
  // Marvo stops at the entry's own words and may end up without a subtitle; only the generic look
  // goes on to the activity's name.
  const subtitle = ownWords(data) || (look.subtitle === 'orActivity' ? shownName(data.activity) : undefined);
  // One known number is enough for both counts to be drawn, and zero is a number: 0 comments and
  // no boosts field still show both icons. An entry that has neither field, or is not performed,
  // shows none.
  const hasCounts = state === 'performed' && typeof (data.comment_count ?? data.pepp_count) === 'number';

  // A skipped entry leaves its state out of the spoken label. The picture loses its own rounding
  // on a raised card, whose frame already clips the corners.
  return (
    <CardShell
      texts={[
        title,
        state !== 'skipped' && findString(`calendar_sections.${state}`),
        ...figures.map(({ text }) => text),
        date,
      ]}
      menu={menu}
      onPress={() => openNotation(activity)}
      style={[styles.row, look.frame, isRaised && raised]}
    >
      <ActivityPicture data={data} size={look.picture} radius={isRaised ? 0 : brand.pictureRadius} />
      <View style={styles.texts}>
        <CardTitle variant={variant} title={title} date={date} />
        {figures.length > 0 ? (
          <View style={styles.figures}>
            {figures.map(({ name, text }) => (
              <IconText key={name} icon={name} text={text} />
            ))}
          </View>
        ) : null}
        {look.subtitle !== 'none' && (subtitle || hasCounts) ? (
          <View style={styles.lastLine}>
            <Text variant="italic" color={brand.colors.light_text} numberOfLines={1} style={styles.subtitle}>
              {subtitle}
            </Text>
            {hasCounts ? <Count icon="comments_small" count={data.comment_count} /> : null}
            {hasCounts ? <Count icon="boost_small" count={data.pepp_count} /> : null}
          </View>
        ) : null}
      </View>
    </CardShell>
  );
}

/**
 * With 2 comments the icon becomes `comments_small_active` in the primary colour. Zero keeps the
 * plain icon with a 0 beside it, and a missing count keeps the plain icon with no number.
 */
function Count({ icon, count }: { icon: 'comments_small' | 'boost_small'; count?: number }) {
  if (!count) return <IconText icon={icon} text={count} />;
  return <IconText icon={`${icon}_active`} text={count} iconColor={brand.colors.primary} />;
}

/**
 * The subtitle takes all the free width even when it is empty, which holds the counts at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 5 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 3 },
  lastLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  subtitle: { flex: 1 },
});

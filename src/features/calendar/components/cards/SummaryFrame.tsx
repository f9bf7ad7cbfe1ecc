/*
 * Draws the frame around a summary card, with the caller's children between the heading and the
 * edge of the card. The date and the tick exclude each other: a list that shows dates gets the
 * date in the heading, any other gets a tick on performed entries. The tick and the reactions lie
 * outside `CardShell`, so they take no part in its tap, its long press or its label.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { diaryIconUrl } from '@/api/logging/iconAddresses';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { openNotation } from '@/navigation/openNotation';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { type CardData, cardData, cardTitle, displayState } from '../../entries';
import { CardShell } from './CardShell';
import type { SummaryCardProps } from './cardProps';
import { useCardMenu } from './useCardMenu';

interface Props extends SummaryCardProps {
  /**
   * Always required, but shown and spoken only with `displayDates`.
   */
  dateText: string;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  frame: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * One comment and 3 boosts give the singular text for the comment and the plural for the boosts,
 * set apart by three spaces. A count of zero or a missing one contributes no wording.
 */
function reactionsOf({ comment_count: comments, pepp_count: boosts }: CardData): string {
  return joinTexts(
    [
      comments && amountText(comments, strings(comments > 1 ? 'multiple_comments' : 'single_comment')),
      boosts && amountText(boosts, strings(boosts > 1 ? 'multiple_boosts' : 'single_boost')),
    ],
    '   ',
  );
}

/** What the workout card and the card of any other entry share: icon, title, badges and counts. */
export function SummaryFrame({ activity, displayDates, doRefresh, dateText, frame, children }: Props) {
  // The look is fixed to generic, since the summary cards have no variant of their own.
  const menu = useCardMenu('summary', 'generic', activity, doRefresh);
  const data = cardData(activity);
  const title = cardTitle(data);
  const reactions = reactionsOf(data);
  const today = useToday();

  // The card clips what overflows it, so the tick has to be its sibling in the outer view to reach
  // past the corner. It carries its own label because the card's texts do not mention the state.
  return (
    <View>
      <CardShell
        texts={[title, displayDates && dateText]}
        menu={menu}
        onPress={() => openNotation(activity)}
        style={[styles.card, frame]}
      >
        <View style={styles.heading}>
          {data.icon_id ? (
            <RemotePicture uri={diaryIconUrl(data.icon_id)} tint={brand.colors.primary} style={styles.icon} />
          ) : null}
          <Text variant="h7" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {displayDates ? (
            <Text variant="h8" color={brand.colors.light_text} style={styles.date}>
              {dateText}
            </Text>
          ) : null}
        </View>
        {children}
      </CardShell>
      {!displayDates && displayState(data, today) === 'performed' ? (
        <View style={styles.check}>
          <Picture
            name="checkmark"
            size={12}
            color={brand.colors.white}
            label={strings('calendar_sections.performed')}
          />
        </View>
      ) : null}
      {reactions ? (
        <Text size={12} align="right" color={brand.colors.light_text} style={styles.reactions}>
          {reactions}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The tick is a circle, its radius of 10 being half its side of 20, and the offsets of -6 let it
 * stick out by 6 at the top and the right.
 */
const styles = StyleSheet.create({
  card: { ...brand.styles.shadowedRoundedCard, overflow: 'hidden' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  icon: { width: 18, height: 18 },
  title: { flex: 1 },
  date: { backgroundColor: brand.colors.white, letterSpacing: 0.5, textTransform: 'uppercase' },
  check: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: brand.colors.calendar.performed,
  },
  reactions: { marginTop: 6 },
});

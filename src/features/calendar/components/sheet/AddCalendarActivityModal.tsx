/*
 * Offers the kinds of entry that can be added to a day, in a bottom sheet. The modal passes
 * everything but its visibility on to `AddMenu`, which builds the rows from `menuConfig` and hands
 * the chosen action with its day to `startAdding`. The parent owns the visibility, so each way out
 * goes through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { capitalize } from '@/lib/text';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Hairline } from '@/ui/layout/Hairline';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SwipedScrollView } from '@/ui/sheets/SwipeDown';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { type AddAction, startAdding } from '../../addActions';
import { menuConfig } from '../../addMenus';
import { ActivityButton } from './ActivityButton';

/** Lets the sheet slide out before the next screen slides in. */
const OPEN_AFTER_MS = 300;

interface Props {
  displayModal: boolean;
  /** The day that new entries get; today unless given. */
  date?: Day | null;
  /**
   * Has to make the parent set `displayModal` to false. It runs on a dismissal of the sheet, on
   * cancel and before a chosen action starts.
   */
  onClose: () => void;
  /** The plainer sheet that a calendar holds. */
  inline?: boolean;
}

export function AddCalendarActivityModal({ displayModal, ...menu }: Props) {
  return (
    <BottomSheet
      canBePulled
      visible={displayModal}
      onClose={menu.onClose}
      label={strings('home.add_activity_title_long')}
    >
      <AddMenu {...menu} />
    </BottomSheet>
  );
}

/**
 * `inline` changes more than the look: it also selects the rows and goes along to `startAdding`.
 */
function AddMenu({ date, onClose, inline }: Omit<Props, 'displayModal'>) {
  const dispatch = useAppDispatch();
  const today = useToday();
  // Null and a missing date both fall back to today.
  const day = date || today;

  // Closing comes first, and the action follows 300 ms later. The timer is not cleared on unmount,
  // so the action still starts when the sheet has gone by then. It uses the day that was shown at
  // the press.
  const choose = (action: AddAction) => {
    onClose();
    setTimeout(() => dispatch(startAdding(action, day, inline)), OPEN_AFTER_MS);
  };

  return (
    <>
      {/* Takes the focus on opening, so that no row looks chosen. */}
      <View tabIndex={-1} style={styles.heading}>
        <Text role="heading" variant="title" align="center">
          {strings('home.add_activity_title_long')}
        </Text>
        <Text color={brand.colors.light_text}>{capitalize(dateText(day, 'dddd D MMMM'))}</Text>
      </View>
      <SwipedScrollView>
        {menuConfig(inline).map(({ titleKey, icon, onPressAction }) => (
          <ActivityButton key={titleKey} title={strings(titleKey)} icon={icon} onPress={() => choose(onPressAction)} />
        ))}
      </SwipedScrollView>
      <Hairline />
      {inline ? (
        <TextButton
          text={strings('cancel')}
          color={brand.colors.primary}
          showArrow={false}
          textStyle={styles.inlineText}
          onPress={onClose}
          style={styles.inlineCancel}
        />
      ) : (
        <GradientButton text={strings('cancel')} size="large" colorPreset="primary_text" onPress={onClose} />
      )}
    </>
  );
}

/**
 * The heading takes the focus, and an outline of zero width keeps a ring from being drawn around
 * it.
 */
const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 14,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  inlineText: { fontSize: 14, color: brand.colors.primary },
  inlineCancel: { minHeight: 50 },
});

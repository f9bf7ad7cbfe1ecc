/*
 * Frames the current item as a popup and puts a fade between a press and the caller's next step.
 * It holds no list: the item comes from outside, and onSeen is called once a fade has ended.
 */
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import type { OverlayItem } from '../../overlayNews';
import { useFade } from '../../useFade';
import { PopupLayer } from '../PopupLayer';
import { OverlayCard } from './OverlayCard';

interface Props {
  item: OverlayItem;
  isLast: boolean;
  /** Calls for the next item, or for the end. */
  onSeen: () => void;
}

/** One card at a time. The button turns to the next, and closes the popup after the last. */
export function OverlayQueue({ item, isLast, onSeen }: Props) {
  const { height } = useWindowDimensions();
  const popup = useFade(onSeen);
  const contents = useFade(onSeen);
  // While more items follow, only the contents fade out and the frame stays. useFade calls onSeen
  // and then fades the same part in again, by then with the next item. A request to close takes
  // the same way as the button, so it dismisses one card and not the rest.
  const dismiss = (isLast ? popup : contents).leave;

  // A level-up item has no title, so it borrows the heading of its card.
  const label = item.type === 'levelUp' ? strings('zezo.level_up_header') : item.title;
  return (
    <PopupLayer label={label} fade={popup} onRequestClose={dismiss}>
      <View style={styles.card}>
        <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={{ maxHeight: (height * 2) / 3 }}>
          <Animated.View style={[styles.contents, { opacity: contents.opacity }]}>
            <OverlayCard item={item} />
          </Animated.View>
        </ScrollView>
        <GradientButton text={strings('woohoo')} size="large" colorPreset="primary" onPress={dismiss} />
      </View>
    </PopupLayer>
  );
}

const styles = StyleSheet.create({
  card: {
    ...brand.styles.shadowedRoundedCard,
    width: '80%',
    maxWidth: 360,
    alignItems: 'center',
    gap: 16,
    paddingVertical: 20,
    backgroundColor: brand.colors.tabs.background,
  },
  contents: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});

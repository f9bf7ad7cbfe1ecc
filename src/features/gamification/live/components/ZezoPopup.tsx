/*
 * Shows the cards as pages to scroll sideways within a fading popup, with one button that closes
 * them all. Closing takes two steps: `close` fixes the number of pages and starts the fade, and
 * the callback given to `useFade` reports that number and resets the state for the next cards. The
 * index only follows the scroll position, so other ways of turning just scroll and let it come
 * along.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { clamp } from '@/lib/numbers';
import { joinTexts } from '@/lib/text';
import { usePagerInput } from '@/platform/usePagerInput';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Progress } from '@/ui/feedback/Progress';
import type { ZezoPopupItem } from '../news';
import { useFade } from '../useFade';
import { PopupLayer } from './PopupLayer';
import { ZezoPopupPage } from './ZezoPopupPage';

/** How much of a page must be in view for its dot to light up. */
const IN_VIEW = 0.85;

interface Props {
  cards: readonly ZezoPopupItem[];
  /** Gets how many of the cards the member has closed. One that came meanwhile is not among them. */
  onClosed: (seen: number) => void;
}

/** What the member has reached, a page for each card. It takes every touch until its button is pressed. */
export function ZezoPopup({ cards, onClosed }: Props) {
  const { width: windowWidth, height } = useWindowDimensions();
  // Leaves 40 on either side, up to a width of 360: a window of 390 gives 310. Each page has this
  // width, so page offsets are multiples of it.
  const width = Math.min(windowWidth - 80, 360);
  const [index, setIndex] = useState(0);
  // Undefined until the member closes, and `slice(0, undefined)` takes all cards. Once it is 2, a
  // third card that arrives during the fade is neither shown nor counted.
  const [seen, setSeen] = useState<number>();
  const pages = cards.slice(0, seen);

  const fade = useFade(() => {
    onClosed(pages.length);
    setSeen(undefined);
    setIndex(0);
  });
  const close = () => {
    setSeen(pages.length);
    fade.leave();
  };

  const card = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  // Clamped, so a turn beyond either end stays there. At a width of 310, one step on from index 1
  // of three pages scrolls to 620.
  const turn = (by: number) => scroller.current?.scrollTo({ x: clamp(index + by, 0, pages.length - 1) * width });
  usePagerInput(card, { onTurn: turn, onStep: turn });

  const follow = (x: number) => {
    const nearest = Math.round(x / width);
    // Between two pages the old index stays. At a width of 310, an offset of 280 is about 0.1
    // short of page 1 and selects it, while 200 is about 0.35 short and changes nothing.
    if (Math.abs(x / width - nearest) <= 1 - IN_VIEW) setIndex(nearest);
  };

  return (
    <PopupLayer label={joinTexts(pages.map(({ title }) => title))} fade={fade} onRequestClose={close}>
      <View ref={card} style={[styles.card, { width }]}>
        <ScrollView tabIndex={0} bounces={false} style={{ maxHeight: height / 1.5 }}>
          <ScrollView
            ref={scroller}
            horizontal
            tabIndex={0}
            scrollEnabled={pages.length > 1}
            showsHorizontalScrollIndicator={false}
            decelerationRate="fast"
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
          >
            {pages.map((page, at) => (
              <ZezoPopupPage key={at} card={page} width={width} />
            ))}
          </ScrollView>
          {pages.length > 1 ? <Progress step={index + 1} totalSteps={pages.length} gap={brand.margins.small} /> : null}
        </ScrollView>
        <GradientButton
          text={strings('woohoo')}
          size="large"
          colorPreset="primary"
          onPress={close}
          style={styles.button}
        />
      </View>
    </PopupLayer>
  );
}

/**
 * Hiding the overflow keeps the pages within the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: { ...brand.styles.shadowedRoundedCard, overflow: 'hidden', backgroundColor: brand.colors.tabs.background },
  button: { alignSelf: 'center', marginTop: 8, marginBottom: 16 },
});

/*
 * Shows a short tour in an overlay, one page at a time, each sliding in from the right.
 * Introduction holds the index, and Page draws the entry at that index and reports the press of
 * its button. The index then moves on, or onDone is called from the last page. A request to close
 * the overlay goes to onClose instead, so the caller can tell a finished tour from one that was
 * left.
 */
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { Overlay } from '@/platform/Overlay';
import { singleTap } from '@/platform/singleTap';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { MessageCard } from '@/ui/feedback/MessageCard';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';
import { Picture } from '@/ui/Picture';
import { TextWithBold } from '@/ui/text/TextWithBold';

/**
 * Shown in this order. The length also sets the number of dots and which page is the last. Each
 * picture is the key of its dot, so it must not occur twice.
 */
const pages = [
  {
    picture: 'gamification_intro_achievements',
    title: 'zezo.intro_title_gamification',
    text: 'zezo.intro_text_gamification',
  },
  { picture: 'gamification_intro_xp', title: 'zezo.intro_title_xp', text: 'zezo.intro_text_xp' },
  { picture: 'gamification_intro_credits', title: 'zezo.intro_title_credits', text: 'zezo.intro_text_credits' },
  {
    picture: 'gamification_intro_milestones',
    title: 'zezo.intro_title_achievements',
    text: 'zezo.intro_text_achievements',
  },
] as const;

function Page({ index, onNext }: { index: number; onNext: () => void }) {
  const { width } = useWindowDimensions();
  const progress = useToggleProgress(true, 300);
  // At 0 the page stands a full window width to the right, at 1 in its place: a quarter of the way
  // through, in a window 400 wide, it is still 300 off.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  const page = pages[index];
  // Stands after the hooks, which have to run in the same order on every render.
  if (!page) return null;

  return (
    <Animated.View style={[styles.page, { transform: [{ translateX }] }]}>
      <MessageCard picture={<Picture name={page.picture} width={220} height={140} />} title={strings(page.title)}>
        <TextWithBold text={strings(page.text)} align="center" style={styles.text} />
        <GradientButton
          size="large"
          colorPreset="primary"
          text={strings(index < pages.length - 1 ? 'next' : 'ok')}
          onPress={singleTap(onNext)}
        />
        <View style={styles.dots}>
          {pages.map(({ picture }, place) => (
            <View key={picture} style={[styles.dot, place === index && styles.current]} />
          ))}
        </View>
      </MessageCard>
    </Animated.View>
  );
}

/** What there is to earn, in four pages. */
export function Introduction({ onClose, onDone }: { onClose: () => void; onDone: () => void }) {
  // Also the key of Page: a new index mounts a new Page with its own progress, instead of keeping
  // the one whose slide has already run.
  const [index, setIndex] = useState(0);
  return (
    <Overlay label={strings('zezo.intro_title_gamification')} onRequestClose={onClose}>
      <View style={styles.layer}>
        <Page key={index} index={index} onNext={() => (index < pages.length - 1 ? setIndex(index + 1) : onDone())} />
      </View>
    </Overlay>
  );
}

const { primary } = brand.colors;

/**
 * The layer hides its overflow because a page starts outside it.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center', overflow: 'hidden', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  page: { alignItems: 'center' },
  text: { lineHeight: 22, marginBottom: 8 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 4 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: withOpacity(primary, 0.3) },
  current: { backgroundColor: primary },
});

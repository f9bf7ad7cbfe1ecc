/*
 * Returns the lightbox that explains photo entries, or null while there is nothing to show, so a
 * screen can render the result as it is. After mounting, and in one edition only, storage is asked
 * whether the text was acknowledged before, and the answer opens the box or leaves it hidden.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { getImageNotationExplanationShown, setImageNotationExplanationShown } from '@/store/logging/remembered';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Text } from '@/ui/text/Text';
import { InlineLightbox } from '../InlineLightbox';

/** Torvane says what a photo entry is and who sees it, at every opening until the member has pressed "ok". */
export function useExplanation() {
  // Closing is a phase of its own because the lightbox has to stay mounted until onClosed; going
  // straight to hidden would take it away at once.
  const [phase, setPhase] = useState<'hidden' | 'open' | 'closing'>('hidden');
  useEffect(() => {
    if (isWL(TORVANE)) void getImageNotationExplanationShown((shown) => setPhase(shown ? 'hidden' : 'open'));
  }, []);
  // Comes after the hooks, which React needs to run in the same order at each render.
  if (phase === 'hidden') return null;

  const heading = strings('home.button_image');
  // Stores the acknowledgement as well as closing; onDismiss closes without storing.
  const acknowledge = () => {
    void setImageNotationExplanationShown();
    setPhase('closing');
  };
  return (
    <InlineLightbox
      label={heading}
      open={phase === 'open'}
      closeOnBackdrop={false}
      onDismiss={() => setPhase('closing')}
      onClosed={() => setPhase('hidden')}
      style={styles.card}
    >
      <Text role="heading" variant="title" align="center">
        {heading}
      </Text>
      <Text align="center" style={styles.text}>
        {strings('log_activity.image_notation_explanation')}
      </Text>
      <GradientButton text={strings('ok')} size="large" colorPreset="primary" onPress={acknowledge} />
    </InlineLightbox>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 }, text: { marginBottom: 8, lineHeight: 22 } });

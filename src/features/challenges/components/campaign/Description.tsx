/*
 * Shows a Markdown text that can be folded and unfolded with the button below it. One state value
 * drives the height, the fade over the text and the wording of the button.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Markdown } from '@/ui/markdown/Markdown';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';

/** What the campaign is about. Folded, only its first lines show. */
export function Description({ text, startsFolded }: { text: string; startsFolded: boolean }) {
  // `startsFolded` counts only at the first render; a later change of the prop does not fold the
  // text.
  const [expanded, setExpanded] = useState(!startsFolded);
  const animate = useLayoutAnimation();
  return (
    <View>
      <View style={!expanded && styles.folded}>
        <Markdown text={text} styles={brand.styles.campaignChallengeDescriptionMarkdown} />
        {expanded ? null : <LinearGradient colors={['#FFFFFF00', '#FFFFFF']} style={StyleSheet.absoluteFill} />}
      </View>
      <TextButton
        text={strings(`campaign_challenge.${expanded ? 'hide' : 'show'}_description`)}
        color={brand.colors.primary}
        showArrow={false}
        onPress={() => {
          // Comes before the state change, so that the animation is set up when the new layout
          // arrives.
          animate();
          setExpanded(!expanded);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ folded: { height: 80, overflow: 'hidden' } });

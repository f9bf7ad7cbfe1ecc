/*
 * Frames one step of the questionnaire: a bar with the step count, the scrolling question, and a
 * footer with the button and the progress. The total number of steps comes from the store, while
 * the step itself and the saving state come from the caller, who also does the saving.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { Progress } from '@/ui/feedback/Progress';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';
import { selectOnboarding } from '../questionnaire';

interface Props {
  step: number;
  title: string;
  paragraph: string;
  children: ReactNode;
  buttonDisabled?: boolean;
  /**
   * Changes the button's text, marks it busy and lays a cover over the screen, all from this one
   * flag.
   */
  saving?: boolean;
  onPress: () => void;
}

/** The frame of the questionnaire's questions. */
export function Scene({ step, title, paragraph, children, buttonDisabled, saving, onPress }: Props) {
  const { totalSteps } = useAppSelector(selectOnboarding);
  const background = brand.colors.container_background;
  // The fade hangs 30 above the footer, over the end of the scrolling content, and lets touches
  // through to what lies under it.
  return (
    <Screen background={background}>
      <TopBar title={strings('onboarding.steps', { step, steps: totalSteps })} backgroundColor={background} />
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={styles.content}
        footer={
          <View style={styles.foot}>
            <LinearGradient colors={['#FFFFFF00', '#FFFFFF']} locations={[0, 0.6]} style={styles.fade} />
            <GradientButton
              size="large"
              colorPreset="primary"
              text={strings(saving ? 'onboarding.save_button.saving' : 'onboarding.save_button.next')}
              busy={saving}
              disabled={buttonDisabled}
              onPress={onPress}
            />
            <Progress step={step} totalSteps={totalSteps} />
          </View>
        }
      >
        <Text role="heading" variant="h1" align="center">
          {title}
        </Text>
        <Text size={16} align="center" style={styles.paragraph}>
          {paragraph}
        </Text>
        {children}
      </KeyboardAwareScrollViewWrapper>
      {saving ? <BusyCover title={strings('saving')} /> : null}
    </Screen>
  );
}

/**
 * The bottom padding of 40 is larger than the fade's 30, so the last child can be scrolled clear
 * of it. The paragraph's margin of -8 narrows the gap of 20 below the title to 12.
 */
const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: 26, paddingTop: 12, paddingBottom: 40 },
  paragraph: { marginTop: -8, lineHeight: 23 },
  foot: { paddingVertical: 12, paddingHorizontal: 26 },
  fade: { position: 'absolute', top: -30, left: 0, right: 0, height: 30, pointerEvents: 'none' },
});

/*
 * Opens the questionnaire: it loads the answer options and the weight, shows the welcome texts,
 * and leads on to the first question. A spinner stands in for the texts and buttons while the
 * options load. The `totalSteps` in the store sets both the progress bar and the screen that the
 * main button opens.
 */
import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getWeight } from '@/store/me/measurements/actions';
import { getFiltrations, setTotalSteps } from '@/store/onboarding/actions';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Progress } from '@/ui/feedback/Progress';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/lists/useLoad';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { LONG_RUN, selectOnboarding } from '../questionnaire';
import { useBodyValues } from '../useBodyValues';
import { welcomeParagraphs } from '../welcomeParagraphs';

export function OnboardingStartScene() {
  const dispatch = useAppDispatch();
  const { totalSteps } = useAppSelector(selectOnboarding);
  const options = useLoad(() => dispatch(getFiltrations()));
  const bodyIsKnown = Object.values(useBodyValues()).every(Boolean);

  useEffect(() => {
    void dispatch(getWeight());
  }, [dispatch]);

  useEffect(() => {
    if (bodyIsKnown) dispatch(setTotalSteps(LONG_RUN));
  }, [dispatch, bodyIsKnown]);

  // The following screens draw their choices from these options, so a failed load turns the main
  // button into a retry instead of letting the member go on. Skipping stays possible then.
  const button = options.failed
    ? { text: strings('retry'), onPress: options.onRefresh }
    : {
        text: strings('next'),
        // The long run of 7 has the personal data as step 2 and the goals as step 3. In the short
        // run the goals are step 2, so they open directly.
        onPress: () => ReactNavigationActions[totalSteps === LONG_RUN ? 'personal' : 'goals'](),
      };

  return (
    <View style={styles.ground}>
      <Picture name="onboarding_background" fill style={styles.picture} />
      <FocusAwareStatusBar barStyle="light-content" />
      <Screen background="transparent" style={styles.screen}>
        {options.loading ? (
          <ActivityIndicator role="progressbar" aria-label={strings('kit.loading')} size="large" color="white" />
        ) : (
          <>
            <ScrollView contentContainerStyle={styles.texts}>
              <Text role="heading" variant="h1" color="white" align="center">
                {strings('onboarding.welcome')}
              </Text>
              {welcomeParagraphs().map((text) => (
                <Text key={text} size={16} color="white" align="center">
                  {text}
                </Text>
              ))}
            </ScrollView>
            <GradientButton size="large" colorPreset="primary_text" {...button} />
            <TextButton
              text={strings('onboarding.skip')}
              showArrow={false}
              style={styles.skip}
              onPress={() => ReactNavigationActions.me()}
            />
            <Progress step={1} totalSteps={totalSteps} activeColor={brand.colors.white} />
          </>
        )}
      </Screen>
    </View>
  );
}

/**
 * The blur softens the picture's edges. Scaling it by 1.15 pushes them outside the ground, whose
 * `overflow` cuts them off. In `texts`, `flexGrow` lets short texts sit in the middle while long
 * ones scroll.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: brand.colors.onboarding.end },
  picture: { opacity: 0.2, filter: 'blur(12px)', transform: [{ scale: 1.15 }] },
  screen: { justifyContent: 'center', paddingHorizontal: 26, paddingBottom: 12 },
  texts: { flexGrow: 1, justifyContent: 'center', gap: 20, paddingVertical: 20 },
  skip: { minHeight: 44, marginTop: 8 },
});

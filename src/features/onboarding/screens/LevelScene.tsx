/*
 * Asks for the training level as a single choice. The selection starts from the stored level or
 * the default one, stays in local state, and is merged into the stored effort by `next` before the
 * conditions screen opens.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserInput } from '@/store/onboarding/actions';
import { Chip } from '@/ui/buttons/Chip';
import { Scene } from '../components/Scene';
import { defaultEffort, selectOnboarding, stepIn } from '../questionnaire';

export function LevelScene() {
  const dispatch = useAppDispatch();
  const { totalSteps, filtrations, userInput } = useAppSelector(selectOnboarding);
  // There is a selection from the start, so the button needs no disabled state.
  const [chosen, setChosen] = useState(userInput.effort?.levels ?? defaultEffort.levels);
  const title = strings('onboarding.levels.heading');

  const next = () => {
    // The other effort answers are spread in first, or coming back to change the level would wipe
    // the frequency and duration already given.
    dispatch(setUserInput('effort', { ...userInput.effort, levels: chosen }));
    ReactNavigationActions.conditions();
  };

  return (
    <Scene step={stepIn(totalSteps, 3)} title={title} paragraph={strings('onboarding.levels.paragraph')} onPress={next}>
      <View role="radiogroup" aria-label={title} style={styles.levels}>
        {filtrations.effort?.levels?.map((level) => (
          <Chip
            key={level.id}
            role="radio"
            text={level.text}
            chosen={level.id === chosen.id}
            style={styles.level}
            onPress={() => setChosen(level)}
          />
        ))}
      </View>
    </Scene>
  );
}

const styles = StyleSheet.create({ levels: { gap: 16 }, level: { minHeight: 69 } });

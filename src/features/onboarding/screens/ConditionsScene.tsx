/*
 * Asks for the training conditions, with one radio group for each effort group except the level.
 * The choices start from the defaults overlaid with what the store holds, live in local state
 * while the member taps, and are written back as a whole by `next` before the location screen
 * opens.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EffortOption } from '@/api/onboarding/records';
import { findString, strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserInput } from '@/store/onboarding/actions';
import { Chip } from '@/ui/buttons/Chip';
import { Text } from '@/ui/text/Text';
import { ChipRows } from '../components/chipParts';
import { Scene } from '../components/Scene';
import { defaultEffort, selectOnboarding, stepIn } from '../questionnaire';

export function ConditionsScene() {
  const dispatch = useAppDispatch();
  const { totalSteps, filtrations, userInput } = useAppSelector(selectOnboarding);
  // The order of the spreads matters: stored answers win over defaults. If the store has only a
  // level, that level is kept and the other two groups start at their defaults. As the level stays
  // in `chosen`, writing it back in `next` does not lose it.
  const [chosen, setChosen] = useState<Partial<Record<string, EffortOption>>>({
    ...defaultEffort,
    ...userInput.effort,
  });
  // `LevelScene` asks for the level.
  const groups = Object.entries(filtrations.effort ?? {}).filter(([group]) => group !== 'levels');

  const next = () => {
    dispatch(setUserInput('effort', chosen));
    ReactNavigationActions.location();
  };

  return (
    <Scene
      step={stepIn(totalSteps, 4)}
      title={strings('onboarding.amount.heading')}
      paragraph={strings('onboarding.amount.paragraph')}
      onPress={next}
    >
      {groups.map(([group, options]) => {
        // A group without a text of its own is headed by its key.
        const heading = findString(`onboarding.amount.${group}`) ?? group;
        return (
          <View key={group} role="radiogroup" aria-label={heading} style={styles.group}>
            <Text variant="header" align="center">
              {heading}
            </Text>
            <ChipRows>
              {options.map((option) => (
                <Chip
                  key={option.id}
                  role="radio"
                  text={option.text}
                  chosen={option.id === chosen[group]?.id}
                  onPress={() => setChosen({ ...chosen, [group]: option })}
                />
              ))}
            </ChipRows>
          </View>
        );
      })}
    </Scene>
  );
}

const styles = StyleSheet.create({ group: { gap: 14, marginTop: 12 } });

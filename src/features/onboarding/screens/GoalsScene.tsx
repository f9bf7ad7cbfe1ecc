/*
 * Lets the member choose and rank up to three goals. The order of `chosen` is the ranking, and the
 * goals still on offer are derived from it on each render, so a tap moves a goal between the two
 * groups of chips. `next` stores the ranked list and opens the level screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FiltrationOption } from '@/api/onboarding/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserInput } from '@/store/onboarding/actions';
import { Chip } from '@/ui/buttons/Chip';
import { Text } from '@/ui/text/Text';
import { ChipRows, ChosenPanel } from '../components/chipParts';
import { Scene } from '../components/Scene';
import { selectOnboarding, stepIn } from '../questionnaire';
import { useChipAnimation } from '../useChipAnimation';

const MOST_GOALS = 3;

export function GoalsScene() {
  const dispatch = useAppDispatch();
  const animate = useChipAnimation();
  const { totalSteps, filtrations, userInput } = useAppSelector(selectOnboarding);
  const [chosen, setChosen] = useState(userInput.objectives ?? []);
  // Compared by id, since stored goals need not be the same objects as the loaded ones. It is
  // undefined while no objectives are loaded.
  const offered = filtrations.objectives?.filter((goal) => !chosen.some(({ id }) => id === goal.id));

  // Adding and removing both come through here with the complete new list. A fourth goal is
  // ignored without a message, and the animation is asked for before the state changes so that it
  // can cover that change.
  const choose = (goals: FiltrationOption[]) => {
    if (goals.length > MOST_GOALS) return;
    animate();
    setChosen(goals);
  };
  const next = () => {
    dispatch(setUserInput('objectives', chosen));
    ReactNavigationActions.level();
  };

  // Numbers come from the position: removing the first of three turns 2 and 3 into 1 and 2.
  const ranking = chosen.map((goal, index) => (
    <View key={goal.id} style={styles.rank}>
      <Text variant="header" style={styles.number}>
        {index + 1}
      </Text>
      <Chip removable text={goal.text} onPress={() => choose(chosen.filter((other) => other !== goal))} />
    </View>
  ));

  return (
    <Scene
      step={stepIn(totalSteps, 2)}
      title={strings('onboarding.goals.header')}
      paragraph={strings('onboarding.goals.body')}
      onPress={next}
    >
      <ChosenPanel
        heading={strings('onboarding.goals.top_three.header')}
        emptyText={strings('onboarding.goals.top_three.selection_empty')}
      >
        {ranking.length > 0 ? <View style={styles.ranking}>{ranking}</View> : null}
      </ChosenPanel>
      <ChipRows>
        {offered?.map((goal) => (
          <Chip key={goal.id} text={goal.text} onPress={() => choose([...chosen, goal])} />
        ))}
      </ChipRows>
    </Scene>
  );
}

const styles = StyleSheet.create({
  ranking: { maxWidth: '100%', alignSelf: 'center', gap: 10 },
  rank: { flexDirection: 'row', alignItems: 'center' },
  number: { minWidth: 24 },
});

/*
 * Asks for interests as the last question and sends the whole questionnaire. `post` stores the
 * picks, posts the setup that `setupOf` builds from all answers, and opens the generating screen
 * if that worked. After a failure the member stays here and can press again.
 */
import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { postFiltrations, setUserInput } from '@/store/onboarding/actions';
import { Text } from '@/ui/text/Text';
import { Scene } from '../components/Scene';
import { SearchedChoices } from '../components/SearchedChoices';
import { selectOnboarding, setupOf, stepIn } from '../questionnaire';

/**
 * Serves both as the list's limit and as the threshold of the note below it. With 26 options the
 * note speaks of 6 more; with 20 or fewer it is absent.
 */
const OFFERED = 20;

export function InterestScene({ navigation }: ScreenProps<'interests'>) {
  const dispatch = useAppDispatch();
  const { totalSteps, filtrations, userInput } = useAppSelector(selectOnboarding);
  const [interests, setInterests] = useState(userInput.interests ?? []);
  const options = filtrations.interests ?? [];

  const post = useSubmit(async () => {
    dispatch(setUserInput('interests', interests));
    // `userInput` is still the one from this render, without the interests just dispatched, so
    // they are merged in by hand.
    const posted = await dispatch(postFiltrations(setupOf({ ...userInput, interests })));
    if (posted && navigation.isFocused()) ReactNavigationActions.generating();
  });

  return (
    <Scene
      step={stepIn(totalSteps, 6)}
      title={strings('onboarding.interests.heading')}
      paragraph={strings('onboarding.interests.paragraph')}
      saving={post.busy}
      onPress={post.run}
    >
      <SearchedChoices
        topic="interests"
        options={options}
        chosen={interests}
        onChange={setInterests}
        textOf={({ text }) => text}
        limit={OFFERED}
      />
      {options.length > OFFERED ? (
        <Text size={12} align="center">
          {`Can't find an activity that interests you in the list? There are ${options.length - OFFERED} more activities to search for.`}
        </Text>
      ) : null}
    </Scene>
  );
}

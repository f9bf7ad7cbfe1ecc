import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ownValue } from '@/lib/records';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserInput } from '@/store/onboarding/actions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { Scene } from '../components/Scene';
import { selectOnboarding } from '../questionnaire';

const pictures: Record<string, ImageName> = {
  at_home: 'location_home',
  outside: 'location_outside',
  at_gym: 'location_gym',
};

export function LocationScene() {
  const dispatch = useAppDispatch();
  const { totalSteps, filtrations, userInput } = useAppSelector(selectOnboarding);
  const [chosen, setChosen] = useState(userInput.locations ?? []);

  const next = () => {
    dispatch(setUserInput('locations', chosen));
    ReactNavigationActions.interests();
  };

  return (
    <Scene
      step={totalSteps - 1}
      title={strings('onboarding.location.heading')}
      paragraph={strings('onboarding.location.paragraph')}
      buttonDisabled={chosen.length === 0}
      onPress={next}
    >
      {filtrations.locations?.map(({ id, text }) => {
        const checked = chosen.includes(id);
        const picture = ownValue(pictures, String(id));
        return (
          <Touchable
            key={id}
            role="checkbox"
            label={text}
            aria-checked={checked}
            pressedOpacity={0.8}
            style={styles.card}
            onPress={() => setChosen(checked ? chosen.filter((other) => other !== id) : [...chosen, id])}
          >
            {picture ? <Picture name={picture} fill /> : null}
            <View style={[styles.veil, checked && styles.chosenVeil]}>
              <Text variant="header" size={20} onPicture align="center">
                {text}
              </Text>
            </View>
            {checked ? <Picture name="close" size={20} color="white" style={styles.mark} /> : null}
          </Touchable>
        );
      })}
    </Scene>
  );
}

const styles = StyleSheet.create({
  card: {
    aspectRatio: 306 / 129,
    borderRadius: 22,
    overflow: 'hidden',
  },
  veil: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0,0,0,.5)' },
  chosenVeil: { backgroundColor: 'rgba(75,57,244,.5)' },
  mark: { position: 'absolute', top: 19, right: 19 },
});

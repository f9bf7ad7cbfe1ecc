/*
 * Asks where the member trains, as picture cards of which several can be checked. The ids of the
 * checked cards are kept in local state and go to the store in `next`, which then opens the
 * interests. The button stays disabled until at least one card is checked.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { ownValue } from '@/lib/records';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserInput } from '@/store/onboarding/actions';
import { Touchable } from '@/ui/buttons/Touchable';
import { picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { Scene } from '../components/Scene';
import { selectOnboarding } from '../questionnaire';

/**
 * Keyed by location id. A location that is not listed here still gets its card, only without a
 * picture.
 */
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

  // The step is counted from the end, as one question follows this one. In the long run of 7 it is
  // 6, between 5 for the conditions and 7 for the interests.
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
        // The children are painted in order: picture, tint for a checked card, text, then the
        // mark. Moving the tint further down would cover the text.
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
            <View style={picturePlace.aboveTexts}>{picture ? <Picture name={picture} fill /> : null}</View>
            {checked ? <View style={styles.chosen} /> : null}
            <ShadedTexts style={styles.text}>
              <Text variant="header" size={20} onPicture align="center">
                {text}
              </Text>
            </ShadedTexts>
            {checked ? <Picture name="close" size={20} color="white" style={styles.mark} /> : null}
          </Touchable>
        );
      })}
    </Scene>
  );
}

/**
 * The ratio makes a card 306 wide 112 high and scales it with the screen. `overflow` clips the
 * picture and the tint to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    aspectRatio: 306 / 112,
    justifyContent: 'flex-end',
    borderRadius: 22,
    overflow: 'hidden',
  },
  chosen: { ...StyleSheet.absoluteFill, backgroundColor: withOpacity(brand.colors.primary, 0.6) },
  text: { paddingHorizontal: 12, paddingBottom: 12 },
  mark: { position: 'absolute', top: 19, right: 19 },
});

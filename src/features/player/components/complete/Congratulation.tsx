/*
 * Congratulates the member on a finished workout and can take a star rating. The edition's
 * settings choose the picture, and what kind of picture it is decides its width, colour and
 * background. The rating belongs to the caller: a tap reports a number through the callback, and
 * the stars change when the new rating comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

const STARS = [1, 2, 3, 4, 5];
const { picture, height } = brand.workoutDone;
/**
 * Tests whether the key exists, not what it holds. It is worked out once, when the module loads.
 */
const isIcon = 'icon' in brand.imageOf(picture);

/** With `onRate` it asks for one to five stars. */
export function Congratulation({ rating, onRate }: { rating: number; onRate?: (stars: number) => void }) {
  // With a rating of 3, stars 1 to 3 glow but only the third is marked as checked, since a radio
  // group has one choice. A rating of 0 lights and checks none.
  return (
    <>
      <Picture
        name={picture}
        width={isIcon ? height : 260}
        height={height}
        // An edition's own file keeps its colours.
        color={isIcon ? brand.colors.primary : undefined}
        style={[styles.picture, isIcon && styles.disc]}
      />
      <Text role="heading" variant="h1" align="center">
        {strings('workout.nice_work')}
      </Text>
      <Text variant="large_body" align="center" color={brand.colors.light_text}>
        {strings(onRate ? 'workout.rate_workout' : 'workout.workout_is_done')}
      </Text>
      {onRate ? (
        <View role="radiogroup" aria-label={strings('workout.rate_workout')} style={styles.stars}>
          {STARS.map((stars) => (
            <Touchable
              key={stars}
              role="radio"
              label={strings('player.stars', { stars })}
              aria-checked={stars === rating}
              onPress={() => onRate(stars)}
              style={styles.star}
            >
              <Picture name={stars <= rating ? 'star_glow' : 'star_glow_inactive'} width="100%" height={60} />
            </Touchable>
          ))}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { marginBottom: 12 },
  disc: { padding: 26, borderRadius: height / 2, backgroundColor: brand.colors.tint },
  stars: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center' },
  star: { width: 60, flexShrink: 1 },
});

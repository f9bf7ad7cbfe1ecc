/*
 * Shows the limits of a class list as rows for gyms, workout types and instructors, above buttons
 * to clear and to finish. It holds no choice itself: rows and buttons call back, and the caller
 * passes in the names to show. Without `gyms` the first row is left out.
 */
import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { joinTexts } from '@/lib/text';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { FormScreen } from '@/ui/layout/FormScreen';
import { ListRow } from '@/ui/lists/ListRow';

interface Filter {
  /** The names of what is chosen, empty where one is not known. */
  chosen: readonly string[];
  open: () => void;
}

interface Props {
  /** Left out where they can't be chosen. Without a choice it is the member's `home`, or `noHome` for who has none. */
  gyms?: Filter & { home?: string; noHome?: string };
  workoutTypes: Filter;
  instructors: Filter;
  onClear: () => void;
  onDone: () => void;
}

/** What limits a list of classes, each with the way to its picker. */
export function FilterPage({ gyms, workoutTypes, instructors, onClear, onDone }: Props) {
  // `noHome` wins over the home gym, even when it is an empty text, as `??` passes over undefined
  // and null alone. Otherwise the home gym's title is followed by its name: a `home` of North adds
  // `(North)` after three spaces.
  const homeGym =
    gyms?.noHome ?? joinTexts([strings('vdl.member.home_gym_title'), gyms?.home && `(${gyms.home})`], '   ');
  // The number of choices decides, not their names: one choice with an unknown, empty name still
  // keeps `unchosen` from showing. The gym row passes `homeGym` for that text, the other two fall
  // back on the one for all.
  const row = (title: TextKey, icon: ImageName, { chosen, open }: Filter, unchosen = strings('vdl.booking.all')) => ({
    title: strings(title),
    icon,
    subtitle: chosen.length > 0 ? joinTexts(chosen) : unchosen,
    onPress: open,
  });

  return (
    <FormScreen
      title={strings('vdl.booking.filter_title')}
      background={brand.colors.page_background}
      footer={
        <View style={styles.buttons}>
          <GradientButton
            size="medium"
            colorPreset="secondary"
            text={strings('vdl.booking.clear_filter_button')}
            onPress={onClear}
            style={styles.button}
          />
          <GradientButton size="medium" text={strings('done')} onPress={onDone} style={styles.button} />
        </View>
      }
    >
      <Card padded={false}>
        {gyms ? (
          <ListRow
            {...row('vdl.booking.gym_title', 'workout_info_icon_map', gyms, homeGym)}
            subtitleLines={2}
            divider
          />
        ) : null}
        <ListRow {...row('vdl.booking.training_title', 'workouts', workoutTypes)} subtitleLines={1} divider />
        <ListRow
          {...row('vdl.booking.instructors_title', 'workout_info_icon_trainer', instructors)}
          subtitleLines={1}
        />
      </Card>
    </FormScreen>
  );
}

/**
 * Both buttons take an equal half of the row, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minWidth: 0 },
});

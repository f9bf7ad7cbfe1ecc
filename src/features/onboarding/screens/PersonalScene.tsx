/*
 * Asks for height, weight, birth date and gender, starting from the values already known. The
 * rules decide `form.valid`, which enables the button, and `save` sends the answers and opens the
 * goals once they are stored.
 */
import { StyleSheet, View } from 'react-native';
import { HeightField } from '@/features/common/components/HeightField';
import { strings } from '@/i18n/strings';
import { getWeightUnitName } from '@/i18n/unitTexts';
import { today } from '@/lib/days';
import { keepDecimal } from '@/lib/numbers';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { updateUserPreferences } from '@/store/onboarding/actions';
import { FormInput } from '@/ui/fields/FormInput';
import { ifGiven, numeric, required } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { Scene } from '../components/Scene';
import { genderOptions } from '../genders';
import { useBodyValues } from '../useBodyValues';

/**
 * Feeds both the rule and the radio buttons, so what is offered and what is accepted stay in step.
 */
const genders = ['female', 'male', 'other'] as const;

/**
 * Height and weight show the same message whether they are missing or not a number. A birth date
 * of today passes, a later one does not.
 */
const rules = {
  gender: [ifGiven((text) => genders.some((gender) => gender === text), 'signIn.gender_required')],
  birth_date: [ifGiven((day) => day <= today(), 'signIn.birth_date_in_future')],
  length: [numeric('onboarding.errors.length_digits'), required('onboarding.errors.length_digits')],
  weight: [numeric('onboarding.errors.weight_digits'), required('onboarding.errors.weight_digits')],
};

export function PersonalScene({ navigation }: ScreenProps<'personal'>) {
  const dispatch = useAppDispatch();
  const known = useBodyValues('other');
  const form = useForm(known, rules, { follow: true });

  const save = () =>
    form.submit(async ({ birth_date, gender, length, weight }) => {
      // Empty answers for gender and birth date go out as null instead of an empty string. A known
      // weight of 70 left alone is sent as null too, while a change to 71 is sent as 71.
      const saved = await dispatch(
        updateUserPreferences({
          gender: gender || null,
          birth_date: birth_date || null,
          length,
          // The latest weighing was of another day.
          weight: weight === known.weight ? null : weight,
        }),
      );
      // The member may have left while the request ran. Without the focus check the goals would
      // then open over another screen.
      if (saved && navigation.isFocused()) ReactNavigationActions.goals();
      return saved;
    });

  // Taken out first because the input spreads it and then replaces `onChangeText`, so that typed
  // text passes `keepDecimal` before the form gets it. The replacement has to stay after the
  // spread.
  const weight = form.field('weight');
  const look = { inputFieldStyle: styles.box, textStyle: styles.centred };
  return (
    <Scene
      step={2}
      title={strings('onboarding.about_you_header')}
      paragraph={strings('onboarding.about_you_body')}
      buttonDisabled={!form.valid}
      saving={form.submitting}
      onPress={save}
    >
      <View style={styles.row}>
        <HeightField
          placeholder={strings('onboarding.placeholders.length')}
          containerStyle={styles.half}
          {...look}
          {...form.field('length')}
        />
        <FormInput
          placeholder={strings('onboarding.placeholders.weight')}
          unit={getWeightUnitName()}
          keyboardType="number-pad"
          doneBar
          containerStyle={styles.half}
          {...look}
          {...weight}
          onChangeText={(text) => weight.onChangeText(keepDecimal(text))}
        />
      </View>
      <FormInput
        mode="date"
        isBirthday
        placeholder={strings('onboarding.placeholders.birth_date')}
        {...look}
        {...form.field('birth_date')}
      />
      <FormInput
        mode="radio"
        placeholder={strings('home.account.placeholders.gender')}
        radioValues={genderOptions(genders).map(({ id, label }) => ({ value: String(id), title: label }))}
        {...form.field('gender')}
      />
    </Scene>
  );
}

/**
 * The two halves share what the gap leaves: in a row of 320 they get 150 each.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20, marginTop: 8 },
  half: { flex: 1 },
  box: { height: 50 },
  centred: { textAlign: 'center' },
});

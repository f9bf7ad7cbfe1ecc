/*
 * Asks for the user's details and saves them as preferences on the way to the next page. Torvane's
 * edition asks for a country alone; the others ask for birth date and gender, and except for
 * Brekko also for weight and height. The form starts from the stored values and takes on those
 * that arrive later. The button and a swipe run the same submit.
 */
import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { countryChoices } from '@/config/countries';
import { BREKKO, FENDRA, TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { HeightField } from '@/features/common/components/HeightField';
import { currentLocale, strings } from '@/i18n/strings';
import { getWeightUnitName } from '@/i18n/unitTexts';
import { keepDecimal } from '@/lib/numbers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getWeight } from '@/store/me/measurements/actions';
import { updateUserPreferences } from '@/store/onboarding/actions';
import { selectUser } from '@/store/user/selectors';
import { FormInput } from '@/ui/fields/FormInput';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { numeric } from '@/ui/form/rules';
import { type Form, useForm } from '@/ui/form/useForm';
import { Picture } from '@/ui/Picture';
import { genderOptions } from '../genders';
import { useBodyValues } from '../useBodyValues';
import { Page, type PageProps } from './Page';
import { FieldCard, NextButton, SkipButton } from './pageParts';

/**
 * Only these two are typed as numbers, so the other fields have no rule.
 */
const rules = {
  weight: [numeric('home.account.errors.weight_digits')],
  length: [numeric('home.account.errors.length_digits')],
};

/** And then for nothing else. */
const asksForCountry = isWL(TORVANE);

/**
 * Governs weight as well as height, and the paragraph that goes with them. Brekko is left with
 * birth date and gender.
 */
const asksForHeight = !asksForCountry && !isWL(BREKKO);

/** Shows as the field's name. */
const NO_COUNTRY = { id: '', value: '', title: '' };

export function UserOnboardingAbout({ handleNext, handleClose, swipeOn }: PageProps) {
  const dispatch = useAppDispatch();
  // An undefined id means that the user record has not come yet.
  const { id, country: stored } = useAppSelector(selectUser);
  // Nothing is proposed where nobody sees it, nor before the stored one can have come: it would be saved over that.
  const proposed = asksForCountry && id !== undefined ? 'SE' : '';
  // A stored '0' counts as no country. In Torvane's edition, with the record loaded, '0' becomes
  // 'SE' while a stored 'NO' stays; in other editions '0' gives an empty value.
  const country = stored && stored !== '0' ? stored : proposed;
  const body = useBodyValues(asksForCountry ? '' : 'unknown');
  // A weight becomes an entry of today, which one that has only been loaded must not.
  const [weight] = useState(body.weight);
  // `weight` has to follow the spread of `body`. It is held from the first render, and the other
  // way round a weight loaded later would take its place.
  const known = { ...body, weight, country };
  const form = useForm(known, rules, { follow: true });
  useEffect(() => void dispatch(getWeight()), [dispatch]);

  const next = () =>
    form.submit(async ({ birth_date, weight, length, gender, country }) => {
      // Emptied fields go out as null, except for the weight, which is passed on as the form has
      // it.
      const values = {
        birth_date: birth_date || null,
        weight,
        length: length || null,
        gender: gender || null,
        country: country || null,
      };
      // A failed save keeps the user here only if something was entered: a changed form stays, an
      // untouched one moves on.
      const saved = await dispatch(updateUserPreferences(values));
      // There is no way back, and whoever has entered nothing has nothing to lose.
      if (saved || !form.changed) handleNext();
      return saved;
    });
  // Set anew on each render, so a swipe submits the current values. `busy` makes the flow ignore
  // swipes while a save is running.
  useImperativeHandle(swipeOn, () => ({ busy: form.submitting, run: next }));
  // Changes only which button is shown. Both run `next`, so a birth date or gender is still saved
  // when height and weight are empty.
  const skipping = isWL(FENDRA) && !form.values.length && !form.values.weight;

  // The empty country entry is offered only while none is selected, so it disappears from the list
  // after a choice. A close button exists for Fendra alone, and no edition gets a back button
  // here.
  return (
    <Page
      heading={strings('onboarding.about_you_header')}
      paragraphs={asksForHeight ? [strings('onboarding.about_you_body')] : []}
      onClose={isWL(FENDRA) ? handleClose : undefined}
      saving={form.submitting}
      buttons={
        skipping ? (
          <SkipButton text={strings('home.skip')} loading={form.submitting} onPress={next} />
        ) : (
          <NextButton loading={form.submitting} onPress={next} />
        )
      }
    >
      <FieldCard>
        {asksForCountry ? (
          <FormInput
            mode="picker"
            icon="globe"
            placeholder={strings('home.account.placeholders.country')}
            pickerValues={[...(form.values.country ? [] : [NO_COUNTRY]), ...countryChoices(currentLocale())]}
            {...form.field('country')}
          />
        ) : (
          <BodyFields field={form.field} />
        )}
      </FieldCard>
    </Page>
  );
}

/**
 * Draws the fields on the parent's form and keeps no values of its own, so that all of them are
 * submitted together.
 */
function BodyFields({ field }: Pick<Form<ReturnType<typeof useBodyValues>>, 'field'>) {
  // These two are taken out because their handlers need adapting. The weight's own `onChangeText`
  // has to come after the spread, or the typed text would skip `keepDecimal`. The radio group
  // reports an option, of which only the id goes into the form.
  const [weight, gender] = [field('weight'), field('gender')];
  return (
    <>
      <FormInput
        mode="date"
        isBirthday
        icon="account_birthday"
        placeholder={strings('onboarding.placeholders.birth_date')}
        {...field('birth_date')}
      />
      {asksForHeight ? (
        <>
          <FormInput
            icon="account_weight"
            placeholder={strings('onboarding.placeholders.weight')}
            unit={getWeightUnitName()}
            keyboardType="decimal-pad"
            doneBar
            {...weight}
            onChangeText={(text) => weight.onChangeText(keepDecimal(text))}
          />
          <HeightField
            icon="account_length"
            placeholder={strings('onboarding.placeholders.length')}
            {...field('length')}
          />
        </>
      ) : null}
      <View style={styles.gender}>
        <Picture name="account_gender" size={20} color={brand.colors.primary} style={styles.icon} />
        <View style={styles.options}>
          <RadioGroup
            horizontal
            label={strings('home.account.placeholders.gender')}
            options={genderOptions(['male', 'female', 'other'])}
            activeButtonId={gender.value}
            circleStyle={styles.circle}
            onChange={({ id }) => gender.onChangeText(id)}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  gender: { flexDirection: 'row', gap: 15, paddingLeft: 16 },
  icon: { marginTop: 10 },
  options: { flex: 1 },
  circle: { marginRight: 5 },
});

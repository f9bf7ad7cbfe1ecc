/*
 * Draws the fields of the account form for one user. `accountVariantOf` decides which fields are
 * shown or locked, while the form holds the values and supplies each field's bindings. A field
 * left out here still has its value in the form, so hiding one does not clear it.
 */
import { StyleSheet, View } from 'react-native';
import { countryChoices } from '@/config/countries';
import { brand } from '@/config/style';
import { HeightField } from '@/features/common/components/HeightField';
import { currentLocale, strings } from '@/i18n/strings';
import type { HeldUser } from '@/store/user/state';
import { FormInput } from '@/ui/fields/FormInput';
import type { Form } from '@/ui/form/useForm';
import { type AccountValues, accountVariantOf, GENDERS } from '../accountForm';

interface Props {
  user: HeldUser;
  form: Form<AccountValues>;
}

export function AccountFields({ user, form }: Props) {
  // Locked names bring a locked email with them, but the email can also be locked on its own.
  const variant = accountVariantOf(user);
  // Gathers what the inputs share. `Name` ties the bindings to that one field's type. The form's
  // props come last and win over the two above them, and props written after the spread in the
  // markup win over both.
  const field = <Name extends keyof AccountValues>(name: Name) => ({
    placeholder: strings(`home.account.placeholders.${name as keyof AccountValues}`),
    inputFieldStyle: styles.field,
    ...form.field(name),
  });
  // Shared by the two name fields, which split the row evenly through `half`. `as const` keeps
  // `words` a literal type instead of any string.
  const name = { disabled: variant.nameIsLocked, containerStyle: styles.half, autoCapitalize: 'words' } as const;
  // Info rows only show a text. They take no bindings from the form, so they add nothing to what
  // is saved.
  const info = { mode: 'info', textStyle: styles.info } as const;
  // The ids are the very values that the form's gender rule accepts. `unknown` is also what an
  // empty stored gender is turned into, so that case has a choice to show.
  const genders = GENDERS.map((value) => ({
    id: value,
    value,
    title: strings(`home.account.pickers.gender.${value}`),
  }));

  return (
    <View style={styles.fields}>
      <View style={styles.names}>
        <FormInput {...field('firstname')} {...name} icon="account_name" autoComplete="given-name" />
        <FormInput {...field('lastname')} {...name} autoComplete="family-name" />
      </View>
      <FormInput
        {...field('email')}
        icon="mail"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        disabled={variant.emailIsLocked}
      />
      <FormInput<string> {...field('gender')} mode="picker" icon="account_gender" pickerValues={genders} />
      <FormInput {...field('birth_date')} mode="date" isBirthday icon="account_birthday" />
      {variant.hasLength ? <HeightField {...field('length')} icon="account_length" /> : null}
      {variant.hasCountry ? (
        <FormInput {...field('country')} mode="picker" icon="globe" pickerValues={countryChoices(currentLocale())} />
      ) : null}
      {variant.hasWeightInfo ? (
        <FormInput {...info} icon="account_weight" infoText={strings('home.account.weight_info')} />
      ) : null}
      {variant.hasRankInfo ? <FormInput {...info} icon="star" infoText={strings('rank.rank_info')} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 8 },
  field: { minHeight: 46 },
  names: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  info: { ...brand.fonts.group, color: brand.colors.light_text },
});

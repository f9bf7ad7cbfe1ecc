/*
 * Creates an account with the digital association from an address, a password typed twice, a
 * country and a postal code. CredentialFields draws the credentials and lets this screen slip the
 * place fields in between. All five values live in one form, whose submit hands four of them to
 * register through useAttempt; the confirmation serves the check alone. The way back to login
 * passes an association of just an id, which is enough there, as the digital layout reads neither
 * title nor type.
 */
import { StyleSheet, View } from 'react-native';
import { DIGITAL_ASSOCIATION_ID } from '@/api/signIn/records';
import { countryChoices } from '@/config/countries';
import { brand } from '@/config/style';
import { currentLocale, strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { register } from '@/store/signIn/signUp';
import { FormInput } from '@/ui/fields/FormInput';
import { SimpleInput } from '@/ui/fields/SimpleInput';
import { numeric, type Rules, required } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { Text } from '@/ui/text/Text';
import { CredentialFields } from '../components/CredentialFields';
import { MarvoForm } from '../components/MarvoForm';
import { OtherWay } from '../components/OtherWay';
import { SubmitButton } from '../components/SubmitButton';
import { credentialRules, type NewCredentials } from '../rules';
import { useAttempt } from '../useAttempt';

/**
 * The confirmation is compared even while empty: with 'abcde' as the password and nothing here,
 * the rule gives the error key. Two empty fields do match, and then the password's own required
 * rule has to object.
 */
const rules: Rules<NewCredentials & { country: string; zipcode: string }> = {
  ...credentialRules,
  zipcode: [numeric('start.fields.number_validation'), required('start.fields.zipcode_required')],
  passwordConfirm: [(text, { password }) => (text === password ? undefined : 'start.fields.password_match')],
};

export function SignupDigitalMarvo() {
  const attempt = useAttempt({ resetAtStart: false });
  // The country starts as 'SE', so register gets one even if the picker is never touched.
  const form = useForm(
    { email: attempt.lastEmail, country: 'SE', zipcode: '', password: '', passwordConfirm: '' },
    rules,
  );
  const signUp = () =>
    form.submit(({ email, password, country, zipcode }) =>
      attempt.start(register(email.trim(), password, DIGITAL_ASSOCIATION_ID, country, zipcode)),
    );

  // toPassword comes from CredentialFields and is spread last, so its props win over the form's on
  // the postal code field.
  return (
    <MarvoForm title={strings('start.sign_up_button')}>
      <Text size={16} align="center" style={styles.lead}>
        {strings('start.no_member_create_account')}
      </Text>
      <CredentialFields
        email={form.field('email')}
        password={form.field('password')}
        confirmation={form.field('passwordConfirm')}
        onDone={signUp}
        between={(toPassword) => (
          <View style={styles.place}>
            <FormInput
              mode="picker"
              icon="globe"
              placeholder={strings('home.account.placeholders.country')}
              pickerValues={countryChoices(currentLocale())}
              containerStyle={styles.country}
              inputFieldStyle={styles.countryBox}
              {...form.field('country')}
            />
            <SimpleInput
              placeholder={strings('start.fields.zipcode_placeholder')}
              keyboardType="number-pad"
              containerStyle={styles.zipcode}
              textStyle={styles.zipcodeText}
              {...form.field('zipcode')}
              {...toPassword}
            />
          </View>
        )}
      />
      <SubmitButton action="sign_up" busy={attempt.busy} enabled={form.valid} onPress={signUp} />
      <OtherWay
        question={strings('start.already_have_account_question')}
        button={strings('start.log_in_button')}
        onPress={() => ReactNavigationActions.popTo('loginMarvo', { association: { id: DIGITAL_ASSOCIATION_ID } })}
      />
    </MarvoForm>
  );
}

/**
 * Country and postal code share a row as long as 150 + 8 + 112 = 270 fits: a row of 280 leaves 160
 * for the country, while one of 240 wraps.
 */
const styles = StyleSheet.create({
  lead: { marginBottom: 28 },
  place: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  country: { flex: 1, minWidth: 150 },
  countryBox: { height: 50, borderRadius: brand.signIn.radius },
  // A share with a least width would take most of the row on a phone.
  zipcode: { width: 112 },
  zipcodeText: { paddingHorizontal: 8 },
});

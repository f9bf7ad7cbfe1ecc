/*
 * Asks for a sign-up code and sends it to the store with the id of the association from the route.
 * The one rule is that a code is required, and form.submitting drives the busy state of the
 * button.
 */
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { signupCode } from '@/store/signIn/signUp';
import { SimpleInput } from '@/ui/fields/SimpleInput';
import { required } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { Text } from '@/ui/text/Text';
import { MarvoForm } from '../components/MarvoForm';
import { SubmitButton } from '../components/SubmitButton';

const rules = { code: [required('start.fields.code_required')] };

/**
 * Two routes are accepted here, and both must carry an association, since its id is read on
 * sending.
 */
export function SignupCodeSceneMarvo({ route }: ScreenProps<'signupCodeMarvo' | 'signupCode'>) {
  const dispatch = useAppDispatch();
  const form = useForm({ code: '' }, rules);
  // Shared by the button and the keyboard's submit key, so both go through form.submit.
  const send = () => form.submit(({ code }) => dispatch(signupCode(code, route.params.association.id)));

  return (
    <MarvoForm title={strings('start.signup_code_title')}>
      <Text variant="h7" align="center" style={styles.info}>
        {strings('start.sign_up_code_info')}
      </Text>
      <SimpleInput
        placeholder={strings('start.fields.code_placeholder')}
        autoCorrect={false}
        {...form.field('code')}
        onSubmitEditing={send}
      />
      <SubmitButton action="send" busy={form.submitting} enabled={form.valid} onPress={send} />
    </MarvoForm>
  );
}

const styles = StyleSheet.create({ info: { marginBottom: 50 } });

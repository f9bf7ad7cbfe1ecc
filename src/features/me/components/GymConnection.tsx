/*
 * Shows whether the member is linked to a gym, and offers a login if not. The link is read from
 * the user in the store, so the card turns from form to confirmation once the gym appears there;
 * the login itself reports nothing back to the card.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { Id } from '@/navigation/route';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { connectToGym } from '@/store/me/imports/actions';
import { selectUser } from '@/store/user/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { FormInput } from '@/ui/fields/FormInput';
import { useForm } from '@/ui/form/useForm';
import { Icon } from '@/ui/images/Icon';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

interface Props {
  /**
   * May differ in type from the ids in the store, which is why they are compared as strings.
   */
  gymId: Id | undefined;
  /** For a page whose bar does not say it. */
  heading?: string;
}

/** The member's link to a gym's own system, from which their visits are imported. */
export function GymConnection({ gymId, heading }: Props) {
  const gyms = useAppSelector((state) => selectUser(state).import_locations);
  // Without a list the link is unknown and nothing is drawn. An empty list is another case: no gym
  // is found in it, and the login shows.
  if (!gyms) return null;
  // As strings, 12 and "12" are the same gym.
  const gym = gyms.find(({ id }) => String(id) === String(gymId));
  return (
    <Card style={styles.card}>
      <View style={styles.intro}>
        {heading ? (
          <Text role="heading" variant="header">
            {heading}
          </Text>
        ) : null}
        {gym ? null : <Text color={brand.colors.light_text}>{strings('home.profile.connect_to_gym_text')}</Text>}
      </View>
      {gym ? (
        <View style={styles.connected}>
          <Icon icon={CircleCheck} size={40} color={brand.colors.green} />
          <Text align="center">{strings('home.profile.connected_to_gym_text', { gymName: gym.name })}</Text>
        </View>
      ) : (
        <GymLogin gymId={Number(gymId)} />
      )}
    </Card>
  );
}

function GymLogin({ gymId }: { gymId: number }) {
  const dispatch = useAppDispatch();
  const form = useForm({ username: '', password: '' });
  // Shared by the button and by the keyboard's submit on the password field, so both send the
  // values through form.submit.
  const connect = () => form.submit(({ username, password }) => dispatch(connectToGym(gymId, username, password)));
  // The name serves twice, as the key of the placeholder's text and as the key in the form. What
  // form.field returns is spread last and would win over the placeholder.
  const field = (name: 'username' | 'password') => ({ placeholder: strings(name), ...form.field(name) });
  return (
    <>
      <FormInput {...field('username')} keyboardType="email-address" autoCapitalize="none" autoComplete="username" />
      <FormInput {...field('password')} secureTextEntry autoComplete="current-password" onSubmitEditing={connect} />
      <GradientButton size="large" text={strings('connect')} loading={form.submitting} onPress={connect} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  intro: { gap: 4 },
  connected: { alignItems: 'center', gap: 8, paddingBottom: 12 },
});

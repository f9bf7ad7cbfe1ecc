/*
 * Shows the onboarding page that asks for a username and password and hands them to
 * `connectToGymOnboarding`. The form holds both values, and the action's result decides whether
 * the flow goes on: an `error` keeps the member on the page, otherwise `handleNext` runs. Skipping
 * calls the same `handleNext` without submitting the form.
 */
import { View } from 'react-native';
import { CredentialFields } from '@/features/signIn/components/CredentialFields';
import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import { connectToGymOnboarding } from '@/store/me/imports/actions';
import { required } from '@/ui/form/rules';
import { useForm } from '@/ui/form/useForm';
import { Page, type PageProps } from './Page';
import { NextButton, SkipButton } from './pageParts';

const SORVIK_LOCATION = 37;

const rules = { username: [required('start.errors.12')], password: [required('start.fields.password_required')] };

/** Links the member's account in the gym's booking system. */
export function UserOnboardingLocations({ handleNext }: PageProps) {
  const dispatch = useAppDispatch();
  const form = useForm({ username: '', password: '' }, rules);
  // Shared by the button and by `onDone` of the fields, so both ways of finishing go through the
  // same submit.
  const next = () =>
    form.submit(async ({ username, password }) => {
      const { error } = await dispatch(connectToGymOnboarding(SORVIK_LOCATION, username, password));
      if (!error) handleNext();
    });

  return (
    <Page
      heading={strings('onboarding.locations_title')}
      paragraphs={[strings('onboarding.locations_description')]}
      buttons={
        <>
          <NextButton loading={form.submitting} onPress={next} />
          <SkipButton onPress={handleNext} />
        </>
      }
    >
      <View>
        <CredentialFields
          email={form.field('username')}
          password={form.field('password')}
          look={{ errorColor: 'white' }}
          onDone={next}
        />
      </View>
    </Page>
  );
}

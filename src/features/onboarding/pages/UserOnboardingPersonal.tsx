/*
 * Lets the member add a profile picture and, unless the edition leaves them out, a first and last
 * name. The two parts are independent: a picked picture is uploaded at once and the avatar shows
 * the image of the user in the store, while the names stay in the form until the button is
 * pressed. `next` then saves them, and the outcome decides whether `handleNext` runs.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { BREKKO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { isBusy } from '@/store/busy';
import { showMessage } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserPreferences, uploadingProfilePicture, uploadProfilePicture } from '@/store/user/account';
import { selectUser } from '@/store/user/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { FormInput } from '@/ui/fields/FormInput';
import { useForm } from '@/ui/form/useForm';
import { Avatar } from '@/ui/images/Avatar';
import { Text } from '@/ui/text/Text';
import { Page, type PageProps } from './Page';
import { FieldCard, NextButton } from './pageParts';

/**
 * Fixed when the module loads. Where it is false, the name fields are gone, another text is shown
 * and the button does not wait for a first name.
 */
const asksForNames = !isWL(BREKKO);

export function UserOnboardingPersonal({ handleNext }: PageProps) {
  const dispatch = useAppDispatch();
  const { firstname, lastname, image } = useAppSelector(selectUser);
  const uploading = useAppSelector((state) => isBusy(state, uploadingProfilePicture));
  const form = useForm({ firstname: firstname || '', lastname: lastname || '' }, {}, { follow: true });

  const pickPicture = () =>
    ReactNavigationActions.pick_image({
      width: 1000,
      height: 1000,
      crop: true,
      callback: ({ data, error }) =>
        data ? dispatch(uploadProfilePicture(data)) : showMessage(strings('failed'), error),
    });

  const next = () =>
    form.submit(async (names) => {
      // With both names empty nothing is sent and `saved` is true. One filled name is enough to
      // send the pair, so "Anna" with an empty last name goes out.
      const saved = !(names.firstname || names.lastname) || (await dispatch(updateUserPreferences(names)));
      // A failed save holds the member back only if the form was changed. Names left as they were
      // let the flow go on despite the failure.
      if (saved || !form.changed) handleNext();
      return saved;
    });

  return (
    <Page
      heading={strings('onboarding.personal_header')}
      paragraphs={[strings(asksForNames ? 'onboarding.personal_body' : 'signIn.picture_body')]}
      saving={form.submitting}
      buttons={
        <NextButton disabled={asksForNames && !form.values.firstname} loading={form.submitting} onPress={next} />
      }
    >
      <Touchable
        label={strings('onboarding.add_profile_image')}
        busy={uploading}
        onPress={pickPicture}
        style={styles.picture}
      >
        <Avatar uri={image} size={80} />
        {uploading ? (
          <ActivityIndicator aria-hidden color="white" />
        ) : (
          <Text variant="subTitle" color="white">
            {strings('onboarding.add_profile_image')}
          </Text>
        )}
      </Touchable>
      {asksForNames ? (
        <FieldCard>
          <FormInput
            icon="account_name"
            placeholder={strings('onboarding.placeholders.firstName')}
            autoCapitalize="words"
            autoComplete="given-name"
            {...form.field('firstname')}
          />
          <FormInput
            icon="account_name"
            placeholder={strings('onboarding.placeholders.lastName')}
            autoCapitalize="words"
            autoComplete="family-name"
            {...form.field('lastname')}
          />
        </FieldCard>
      ) : null}
    </Page>
  );
}

/**
 * The avatar's 80 and the gap of 8 leave 22 of the minimum height for the text, or for the spinner
 * that takes its place during an upload.
 */
const styles = StyleSheet.create({ picture: { alignSelf: 'center', alignItems: 'center', gap: 8, minHeight: 110 } });

/*
 * Lets a member change their profile picture and account details and go on to the other account
 * settings. SettingsForm gets accountValuesOf to read the starting values from the user's record
 * and accountRules to check them, then hands its form state to the render function, which passes
 * it to AccountFields. The picture takes a separate path: its button dispatches
 * changeProfilePicture directly, so a new picture does not wait for the form to be saved. The rows
 * below lead to other screens.
 */
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { uploadingProfilePicture } from '@/store/user/account';
import { selectUser } from '@/store/user/selectors';
import { TextButton } from '@/ui/buttons/TextButton';
import { Avatar } from '@/ui/images/Avatar';
import { RowGroup } from '@/ui/lists/RowGroup';
import { accountRules, accountValuesOf, accountVariantOf } from '../accountForm';
import { changeProfilePicture } from '../actions';
import { AccountFields } from '../components/AccountFields';
import { SettingsForm } from '../components/SettingsForm';

export function AccountScene() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  // The busy flag is read from the store and not held in this component, so the button still shows
  // a running upload when the screen is left and opened again.
  const uploading = useAppSelector((state) => isBusy(state, uploadingProfilePicture));

  return (
    <SettingsForm title={strings('home.account.title')} valuesOf={accountValuesOf} rules={accountRules}>
      {(form) => (
        <>
          <View style={styles.picture}>
            <Avatar uri={user.image} name={displayName(user)} size={80} />
            <TextButton
              text={strings('home.account.profile_image_button')}
              color={brand.colors.primary}
              showArrow={false}
              busy={uploading}
              onPress={() => dispatch(changeProfilePicture())}
            />
          </View>
          <AccountFields user={user} form={form} />
          <RowGroup
            rows={[
              {
                title: strings('home.account.privacy_button'),
                icon: Lock,
                onPress: () => ReactNavigationActions.privacySettings({ isModal: true }),
              },
              {
                title: strings('home.account.unit_button'),
                icon: 'account_length',
                onPress: () => ReactNavigationActions.unitSettings(),
              },
              accountVariantOf(user).hasNotifications && {
                title: strings('home.account.notification_button'),
                icon: 'bell',
                // Where accountVariantOf(user) has no notifications, the && leaves a falsy entry
                // in the array in place of this row, so the list passed to RowGroup is not made up
                // of rows alone.
                onPress: () => ReactNavigationActions.notificationSettings(),
              },
              {
                title: strings('home.account.delete_account.button'),
                icon: 'bin',
                destructive: true,
                onPress: () => ReactNavigationActions.deleteAccount(),
              },
            ]}
          />
        </>
      )}
    </SettingsForm>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', gap: 2, marginBottom: -6 } });

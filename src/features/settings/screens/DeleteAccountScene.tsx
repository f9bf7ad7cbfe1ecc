/*
 * Shows what is held about the member and lets them delete their account in two steps. The footer
 * button merely opens SureSheet; the deletion itself starts from the sheet's onSure. While it
 * runs, deletion.busy turns the footer button into its loading state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { SureSheet } from '@/features/common/components/SureSheet';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { showFailure } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { deleteAccount } from '@/store/user/account';
import { selectUser } from '@/store/user/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { FormScreen } from '@/ui/layout/FormScreen';
import { RowGroup } from '@/ui/lists/RowGroup';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

function AccountInformation() {
  const user = useAppSelector(selectUser);
  // The const assertion keeps each name as a literal, so that the text key built from it below can
  // be checked by type. Missing name parts become empty texts: no first name and "Berg" give "
  // Berg", trimmed to "Berg".
  const facts = [
    ['username', user.username],
    ['name', `${user.firstname ?? ''} ${user.lastname ?? ''}`.trim()],
    ['email', user.email],
    ['birth_date', user.birth_date],
    ['account_creation_date', user.created_at],
  ] as const;
  // The test is || and not ??, because a member with neither name yields an empty text after the
  // trim, and that must show the dash just as null does.
  const rows = facts.map(([name, value]) => ({
    title: strings(`home.account.placeholders.${name}`),
    subtitle: value || '–',
  }));
  return <RowGroup title={strings('settings.account_information')} rows={rows} />;
}

export function DeleteAccountScene() {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  // deleteAccount reports failure through a falsy result, which is why the result is tested here;
  // ignoring it would leave the member without any message.
  const deletion = useSubmit(async () => {
    if (!(await dispatch(deleteAccount()))) showFailure();
  });
  const action = strings('home.account.delete_account.button');

  return (
    <FormScreen
      title={strings('home.account.delete_account.title')}
      footer={
        <GradientButton
          size="large"
          text={action}
          colorPreset="remove"
          loading={deletion.busy}
          onPress={() => setAsking(true)}
        />
      }
    >
      <Picture name="warning" size={40} color={brand.colors.error} style={styles.sign} />
      <Text variant="header" align="center">
        {strings('home.account.delete_account.disclaimer')}
      </Text>
      <AccountInformation />
      <SureSheet
        question={strings('home.account.delete_account.warning')}
        action={action}
        visible={isAsking}
        onClose={() => setAsking(false)}
        onSure={deletion.run}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({ sign: { alignSelf: 'center' } });

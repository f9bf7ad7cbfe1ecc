import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { showFailure } from '@/store/alerts';
import { deleteAccount } from '@/store/home/user/account';
import { selectUser } from '@/store/home/user/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { FormScreen } from '@/ui/layout/FormScreen';
import { RowGroup } from '@/ui/lists/RowGroup';
import { Picture } from '@/ui/Picture';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';

function AccountInformation() {
  const user = useAppSelector(selectUser);
  const facts = [
    ['username', user.username],
    ['name', `${user.firstname ?? ''} ${user.lastname ?? ''}`.trim()],
    ['email', user.email],
    ['birth_date', user.birth_date],
    ['account_creation_date', user.created_at],
  ] as const;
  const rows = facts.map(([name, value]) => ({
    title: strings(`home.account.placeholders.${name}`),
    subtitle: value || '–',
  }));
  return <RowGroup title={strings('settings.account_information')} rows={rows} />;
}

export function DeleteAccountScene() {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const [isSure, setSure] = useState(false);
  const deletion = useSubmit(async () => {
    setAsking(false);
    if (!(await dispatch(deleteAccount()))) showFailure();
  });
  const cancel = () => {
    setAsking(false);
    setSure(false);
  };
  const button = { size: 'large', text: strings('home.account.delete_account.button') } as const;

  return (
    <FormScreen
      title={strings('home.account.delete_account.title')}
      footer={<GradientButton {...button} loading={deletion.busy} onPress={() => setAsking(true)} />}
    >
      <Picture name="warning" size={40} color={brand.colors.error} style={styles.sign} />
      <Text variant="header" align="center">
        {strings('home.account.delete_account.disclaimer')}
      </Text>
      <AccountInformation />
      <BottomSheet title={strings('home.account.delete_account.warning')} visible={isAsking} onClose={cancel}>
        <View style={styles.question}>
          <Checkbox
            round
            size={30}
            label={strings('home.account.delete_account.delete_checkbox')}
            checked={isSure}
            onChange={setSure}
          />
          <GradientButton {...button} disabled={!isSure} onPress={deletion.run} />
        </View>
      </BottomSheet>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ sign: { alignSelf: 'center' }, question: { gap: 20, padding: 24, paddingTop: 4 } });

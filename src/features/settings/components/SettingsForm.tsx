import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { strings } from '@/i18n/strings';
import { confirm } from '@/store/alerts';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { FormScreen } from '@/ui/layout/FormScreen';
import type { useSettingsForm } from '../useSettingsForm';

type Form = Pick<ReturnType<typeof useSettingsForm>, 'isChanged' | 'saving' | 'isSaved' | 'isBlocked' | 'save'>;

function SaveButton({ saving, isSaved, isBlocked, save }: Form) {
  if (saving) return <GradientButton size="large" disabled text={strings('home.account.save_button.saving')} />;
  if (isSaved) return <GradientButton size="large" icon="checkmark" text={strings('home.account.save_button.saved')} />;
  return (
    <GradientButton size="large" disabled={isBlocked} text={strings('home.account.save_button.save')} onPress={save} />
  );
}

interface Props {
  title: string;
  form: Form;
  children: ReactNode;
}

/** The frame of the settings forms: a back control that asks before changes are dropped, and the save button. */
export function SettingsForm({ title, form, children }: Props) {
  const navigation = useNavigation();
  const leave = () => navigation.goBack();
  const ask = async () => {
    if (await confirm(strings('home.account.save_question'), '', { no: strings('no') })) leave();
  };

  return (
    <FormScreen title={title} backAction={form.isChanged ? ask : leave} footer={<SaveButton {...form} />}>
      {children}
    </FormScreen>
  );
}

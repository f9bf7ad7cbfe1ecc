/*
 * Puts the member's header, the account and tab rows, the connection and help rows, a code field
 * and a logout button on one closable page. The rows come ready-made from useMenuRows and
 * useTabRows, and useMember supplies the user.
 */
import { MeSceneHeader } from '@/features/me/components/MeSceneHeader';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { RowGroup } from '@/ui/lists/RowGroup';
import { CodeField } from '../components/CodeField';
import { CloseBar, MenuPage } from '../components/MenuPage';
import { useMenuRows, useTabRows } from '../menuRows';
import { useMember } from '../useMember';

/** The menu of the editions on the generic router. */
export function GenericWLMenuScene({ navigation }: ScreenProps<'menuStart'>) {
  const { user } = useMember();
  // Logout is taken as a row like the others, but just its title and onPress are used, to draw it
  // as a button.
  const { account, connections, help, logout } = useMenuRows();
  const tabs = useTabRows(5);

  return (
    <MenuPage bar={<CloseBar title={strings('home.my_profile')} onClose={() => navigation.goBack()} />}>
      <MeSceneHeader user={user} />
      <RowGroup rows={[account, ...tabs]} />
      <RowGroup rows={[connections, help]} />
      <CodeField />
      <GradientButton size="large" colorPreset="secondary" text={logout.title} onPress={logout.onPress} />
    </MenuPage>
  );
}

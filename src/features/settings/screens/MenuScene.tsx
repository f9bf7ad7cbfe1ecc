/*
 * Builds the menu page from the shared menu rows, split into an account group and a group for
 * everything else, followed by the code field and logout as a button. The member's record from
 * useMember feeds the picture that stands in for the account icon.
 */
import { config } from '@/config/config';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { NavBar } from '@/ui/bars/NavBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Avatar } from '@/ui/images/Avatar';
import { RowGroup } from '@/ui/lists/RowGroup';
import { CodeField } from '../components/CodeField';
import { MenuPage } from '../components/MenuPage';
import { useMenuRows, useTabRows } from '../menuRows';
import { useMember } from '../useMember';

/** The "More" tab: what the tab bar has no room for. */
export function MenuScene() {
  const { user } = useMember();
  const { account, booking, connections, gym, payments, myPages, findGym, help, onboarding, logout } = useMenuRows();
  const tabs = useTabRows(4);
  const picture = <Avatar uri={user.image} name={displayName(user)} size={30} style={{ marginHorizontal: -4 }} />;
  const title = { alignment: 'left', text: strings('tabbar.menu_title') } as const;

  // The overrides must come after the spread of account, or its own icon would win over undefined.
  // The bar gets its 12 points of top padding where config.useNavbar is off; otherwise
  // containerStyle is false.
  return (
    <MenuPage bar={<NavBar items={[title]} containerStyle={!config.useNavbar && { paddingTop: 12 }} />}>
      <RowGroup rows={[{ ...account, icon: undefined, left: picture }, ...tabs, booking]} />
      <RowGroup rows={[connections, gym, payments, myPages, findGym, help, onboarding]} />
      <CodeField trim />
      <GradientButton size="large" colorPreset="secondary" text={logout.title} onPress={logout.onPress} />
    </MenuPage>
  );
}

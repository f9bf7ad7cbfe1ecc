/*
 * Shows the member's profile header, tab rows, code field and the full list of settings as a modal
 * page. The member comes from useMember and the rows from the shared hooks; Fendra leaves out the
 * header, and QN adds an archive group. All hooks run before the early return for the loading
 * state, and that order has to stay, since React needs the same hooks on each render.
 */
import Archive from 'lucide-react-native/icons/archive';
import { barTabCount } from '@/config/barTabCount';
import { FENDRA, PELNO, QN } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { AchievementsTeaser } from '@/features/gamification/components/AchievementsTeaser';
import { MeSceneHeader } from '@/features/me/components/MeSceneHeader';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { isBusy } from '@/store/busy';
import { loadAchievements } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { userLoading } from '@/store/user/actions';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
import { RowGroup } from '@/ui/lists/RowGroup';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { CodeField } from '../components/CodeField';
import { CloseBar, MenuPage } from '../components/MenuPage';
import { QuickConnect } from '../components/QuickConnect';
import { useMenuRows, useTabRows } from '../menuRows';
import { useMember } from '../useMember';

/** What the member's picture in a tab's header opens. */
export function ProfileMenuScene({ navigation }: ScreenProps<'profileMenu'>) {
  const dispatch = useAppDispatch();
  const { user } = useMember();
  // Both conditions are needed: a reload of a member who is already held keeps the menu on screen,
  // and a failed first load ends the busy state, so the menu with its logout row appears instead
  // of an endless loading state.
  const isLoading = useAppSelector((state) => isBusy(state, userLoading) && state.home.user.id === undefined);
  // Achievements are loaded in Pelno alone; other editions pass null, so there is no load function
  // to run. The same onRefresh is handed to useReturn for later refreshes.
  const { loading, onRefresh } = useLoad(isWL(PELNO) ? () => dispatch(loadAchievements()) : null);
  useReturn(onRefresh);
  const { account, booking, chain, connections, gym, payments, myPages, findGym, onboarding, help, logout } =
    useMenuRows();

  // This can be empty, which is why the group is drawn only when there are rows.
  const tabs = useTabRows(barTabCount);

  const bar = <CloseBar title={strings('home.my_profile')} onClose={() => navigation.goBack()} />;
  if (isLoading) {
    return (
      <Screen background={brand.colors.page_background}>
        {bar}
        <LoadingState />
      </Screen>
    );
  }

  return (
    <MenuPage bar={bar} isModal>
      {isWL(FENDRA) ? null : (
        <MeSceneHeader user={user} bottomContent={<AchievementsTeaser loading={loading} isModal />} />
      )}
      {tabs.length > 0 ? <RowGroup rows={tabs} /> : null}
      <CodeField />
      {isWL(QN) ? (
        <RowGroup
          title={strings('profile.archive')}
          rows={[
            { title: strings('home.my_letters'), icon: Archive, onPress: () => ReactNavigationActions.qn_my_letters() },
          ]}
        />
      ) : null}
      <QuickConnect id={user.id} />
      <RowGroup
        title={strings('home.settings.title')}
        rows={[account, chain, booking, connections, gym, payments, myPages, findGym, onboarding, help, logout]}
      />
    </MenuPage>
  );
}

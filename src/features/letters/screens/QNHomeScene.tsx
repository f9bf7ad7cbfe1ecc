/*
 * Draws the home of the letters edition: a bar with greeting and shortcuts, above tabs for the
 * programs and the journal. The programs are loaded into the store and the tabs are built from
 * there. While there are none, one tab takes their place, and the state of the load decides
 * whether it shows a wait, a failure or a welcome.
 */
import { StyleSheet, View } from 'react-native';
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { brand } from '@/config/style';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { loadPrograms } from '@/store/workouts/hub/actions';
import { NavBar } from '@/ui/bars/NavBar';
import { TabNavigator, type TabScreen } from '@/ui/bars/TabNavigator';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Screen } from '@/ui/layout/Screen';
import { lazyPart } from '@/ui/lazyPart';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { ProgramTab } from '../components/home/ProgramTab';
import { WelcomeView } from '../components/home/WelcomeView';
import { isCourse } from '../schedule';

/**
 * The journal's code is imported on demand, apart from that of the home.
 */
const DiaryScene = lazyPart(() => import('../components/journal/DiaryScene').then((m) => m.DiaryScene), {
  isPage: true,
});

/** Several of a kind have one title, and are told apart by their pictures. */
function programTab(item: HubProgramItem, _at: number, all: readonly HubProgramItem[]): TabScreen {
  const label = strings(isCourse(item) ? 'letters_home.my_challenge' : 'letters_home.my_program');
  // Compares objects, not ids, so the list must hold each program once. With two courses and one
  // other program, the courses get a picture and their name for screen readers, and the other
  // keeps the plain label.
  const isOneOfSeveral = all.some((other) => other !== item && isCourse(other) === isCourse(item));
  return {
    name: `program ${item.id}`,
    options: {
      tabBarLabel: label,
      ...(isOneOfSeveral && {
        tabBarAccessibilityLabel: joinTexts([label, item.name]),
        tabBarIcon: () => <RemotePicture uri={item.header_image} style={styles.picture} />,
      }),
    },
    children: () => <ProgramTab item={item} />,
  };
}

/** A tab for each program of the member, the oldest first, and then the journal. */
export function QNHomeScene() {
  const dispatch = useAppDispatch();
  const programs = useAppSelector((state) => state.home.programs);
  const { result, failed, onRefresh } = useLoad(() => dispatch(loadPrograms(0)));
  // The member may have taken a program in the store.
  useReturn(onRefresh);

  function drawWithoutPrograms() {
    // The result is asked for first: an empty home is a welcome only once a load has succeeded,
    // and a failure does not replace it while a result is held.
    if (result) return <WelcomeView />;
    return failed ? <FailedState onRetry={onRefresh} /> : <LoadingState height={320} />;
  }

  // Its name has no id, so it can't clash with the tab of a program.
  const welcome: TabScreen = {
    name: 'program',
    options: { tabBarLabel: strings('letters_home.my_program') },
    children: drawWithoutPrograms,
  };
  const journal: TabScreen = {
    name: 'Diary',
    options: { tabBarLabel: strings('home.tab_types.diary') },
    component: DiaryScene,
  };
  // One that was taken meanwhile moves the others on, and some come again. No two tabs may have one name.
  const own = [...new Map(programs.map((program) => [String(program.id), program])).values()];
  // For the ids 7, 5, 7 the map keeps 7 and 5, with the later record of 7, and the tabs run 5, 7.
  // Doubles have to go before programTab sees the list, or a program would count as one of several
  // beside its own copy. The reversal works on the new array and leaves the store alone.
  const first = own.length > 0 ? own.map(programTab).reverse() : [welcome];

  return (
    <Screen>
      <HomeBar />
      <TabNavigator
        screens={[...first, journal]}
        tabBarLabelStyle={{ textTransform: 'none' }}
        screenOptions={{ lazy: true }}
      />
    </Screen>
  );
}

const openNotifications = () =>
  ReactNavigationActions.notifications({ screen: 'notificationsStart', params: { showBack: true, isModal: true } });

/**
 * Reads the user and the unread state itself, so that a change in them does not redraw the tabs.
 */
function HomeBar() {
  const { firstname } = useAppSelector(selectUser);
  // Compared inside the selector: going from 3 unread to 4 yields the same value, and the bar has
  // no need to redraw.
  const hasUnread = useAppSelector((state) => state.home.unreadNotificationsCount > 0);
  const profile = useProfileItem(() => ReactNavigationActions.profileScene());
  return (
    <View style={styles.bar}>
      <NavBar
        items={[
          profile,
          {
            alignment: 'left',
            label: strings(hasUnread ? 'trainingCalendar.unread_notifications' : 'trainingCalendar.notifications'),
            icon: hasUnread ? 'notifications_active' : 'notifications',
            action: openNotifications,
          },
          {
            alignment: 'right',
            label: strings('diary.write_title'),
            icon: 'add',
            iconColor: brand.colors.primary,
            action: () => ReactNavigationActions.qn_create_diary_post(),
          },
        ]}
      />
      <View style={brand.styles.heroTopBar}>
        <Text role="heading" variant="h1" numberOfLines={1}>
          {joinTexts([strings('home.hi'), firstname], ' ')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // As the tabs below it.
  bar: { backgroundColor: brand.colors.tabs.background },
  picture: { width: 24, height: 24, borderRadius: 12, backgroundColor: brand.colors.tint },
});

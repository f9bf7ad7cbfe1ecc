/*
 * Puts the front page together from a bar, a header and a row of tabs. The check-in and the unused
 * reward are loaded once at this level and handed down to the header. Whether the member is
 * gamified decides the rest: such a member gets the streak keeper and three tabs, the others get a
 * fourth tab with challenges and no keeper. The lists in the tabs all scroll through the same
 * inTab component, which ties them to the page's header.
 */
import QrCode from 'lucide-react-native/icons/qr-code';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { AllChallengesTab } from '@/features/challenges/parts';
import { useBellItem } from '@/features/common/components/useBellItem';
import { openProfile } from '@/features/common/openProfile';
import { MainStreakKeeper, ZezoProfileImage } from '@/features/gamification/parts';
import { GroupsView } from '@/features/groups/parts';
import { NewsList } from '@/features/news/components/NewsList';
import { FlowView } from '@/features/social/parts';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { NavBar } from '@/ui/bars/NavBar';
import type { NavItem } from '@/ui/bars/NavBarItem';
import { FrontPage } from '@/ui/headers/FrontPage';
import { inTab } from '@/ui/headers/TabScrollView';
import { Text } from '@/ui/text/Text';
import { ChainHomeHeader } from '../components/chainHome/ChainHomeHeader';
import { useCheckIn } from '../useCheckIn';
import { useUnusedReward } from '../useUnusedReward';

const iconColor = brand.colors.white;

/**
 * Shared by the button in the bar and the hint in an empty feed, so both open the friends in the
 * same way.
 */
const openFriends = () => ReactNavigationActions.friends({ isStandAlone: true });

/**
 * Called as a plain function to give an element for the list's header, not used as a component.
 */
const newsHeading = () => (
  <Text role="heading" variant="h3" style={styles.heading}>
    {strings('whats_new')}
  </Text>
);

/** The first page of the gym chains' members. */
export function FendraHomeScene() {
  const isGamified = useAppSelector((state) => selectUser(state).zezo.gamified);
  // The item is made by a hook, so it is fetched up here on every render. In the list below, the
  // white colour comes after the spread and so wins over a colour of the item's own.
  const bell = useBellItem('right');
  // Each tab draws the header, so what it shows is loaded here.
  const isCheckedIn = useCheckIn();
  const reward = useUnusedReward();

  // The first of the right ones stands outermost.
  const items: NavItem[] = [
    {
      alignment: 'left',
      label: strings('home.my_profile'),
      // The member's own picture stands here, so this item brings a component where the others
      // bring an icon.
      component: () => <ZezoProfileImage color={iconColor} />,
      action: openProfile,
    },
    {
      alignment: 'right',
      label: strings('gym.entry_description_header'),
      icon: QrCode,
      iconColor,
      action: () => ReactNavigationActions.memberQr(),
    },
    { ...bell, iconColor },
    {
      alignment: 'right',
      label: strings('social.friends'),
      icon: Users,
      iconColor,
      action: openFriends,
    },
  ];
  // What the feed shows while it has nothing: a hint, and a button to the friends whose workouts
  // would fill it.
  const noFeed = {
    icon: Users,
    text: strings('feed.no_friends_hint'),
    action: { text: strings('social.friends'), onPress: openFriends },
  };

  // Each tab holds a function and not a finished element, so the front page decides when its
  // content is made.
  const tabs = [
    {
      title: strings('tabbar.gym_title'),
      render: () => <NewsList renderScrollComponent={inTab} ListHeaderComponent={newsHeading()} />,
    },
    {
      title: strings('social.workout_feed'),
      render: () => <FlowView renderScrollComponent={inTab} empty={noFeed} />,
    },
    { title: strings('social.groups'), render: () => <GroupsView renderScrollComponent={inTab} /> },
  ];
  // Kept out of the list above because only members who are not gamified get it, as the last tab.
  const challenges = {
    title: strings('challenges.challenges'),
    render: () => <AllChallengesTab renderScrollComponent={inTab} />,
  };

  // The keeper stands beside the front page and not inside a tab, so changing tabs does not
  // unmount it.
  return (
    <>
      {isGamified ? <MainStreakKeeper /> : null}
      <FrontPage
        bar={<NavBar items={items} />}
        header={<ChainHomeHeader isCheckedIn={isCheckedIn} reward={reward} />}
        tabs={isGamified ? tabs : [...tabs, challenges]}
      />
    </>
  );
}

const styles = StyleSheet.create({ heading: { margin: 16, marginBottom: 12 } });

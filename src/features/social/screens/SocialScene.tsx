/*
 * Picks the social tabs that suit the edition and shows them in the shared start page beside the
 * member's own picture. The choice is made once, when the module loads, and the component then
 * uses that same list both to draw the tabs and to find the first one. Store state steers the
 * rest: unread messages put a dot on the inbox tab, a subscription check decides what the group
 * tab shows, and a pressed bottom tab leads back to the first tab.
 */
import Lock from 'lucide-react-native/icons/lock';
import { type ComponentProps, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OSTAVO, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { GroupPage } from '@/features/groups/parts';
import { MessageInbox } from '@/features/inbox/parts';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppSelector } from '@/store/hooks';
import { selectIsShutOut } from '@/store/user/subscription';
import { EmptyState } from '@/ui/lists/EmptyState';
import { flowTab, friendsTab, groupsTab, SocialStart, type SocialTab } from '../components/SocialStart';

function UnreadDot() {
  // Reduced to a boolean, so that a change from 2 to 3 unread messages draws nothing anew. A
  // missing count reads as none.
  const hasUnread = useAppSelector((state) => Boolean(state.home.unreadMessagesCount));
  return hasUnread ? <View testID="unread-messages" style={styles.dot} /> : null;
}

/** Where the edition keeps its community for subscribers, the others read why. */
const SubscribersGroup = (props: ComponentProps<typeof GroupPage>) =>
  useAppSelector(selectIsShutOut) ? (
    <EmptyState
      icon={Lock}
      title={strings('ostavo.not_subscriber_title')}
      text={strings('ostavo.not_subscriber_text')}
    />
  ) : (
    <GroupPage {...props} />
  );

const ostavoTabs: SocialTab[] = [
  {
    name: 'SocialGroup',
    label: 'challenges.group_tab',
    component: SubscribersGroup,
    initialParams: { group: { id: 'ostavo' }, compactMode: true },
  },
  {
    name: 'MessageInbox',
    label: 'social.group.messages',
    component: MessageInbox,
    options: { tabBarBadge: () => <UnreadDot /> },
  },
];

/**
 * The order matters beyond looks, since the first entry is where a press on the bottom tab leads:
 * groups for one edition, the flow for the default.
 */
function tabsOfEdition(): SocialTab[] {
  if (isWL(VOLLARO)) return [groupsTab, flowTab, friendsTab];
  return isWL(OSTAVO) ? ostavoTabs : [flowTab, friendsTab, groupsTab];
}

const tabs = tabsOfEdition();

export function SocialScene({ navigation }: ScreenProps<'socialStart'>) {
  const profile = useProfileItem(() => ReactNavigationActions.profileScene());
  const pressedTab = useAppSelector((state) => state.home.bottomTab);

  // This runs on mount and again when `pressedTab` changes; an empty value leaves the open tab
  // alone.
  useEffect(() => {
    if (pressedTab) navigation.setParams({ screen: tabs[0]?.name });
  }, [pressedTab, navigation]);

  return <SocialStart tabs={tabs} picture={profile} />;
}

const styles = StyleSheet.create({
  dot: { width: 10, height: 10, marginTop: 10, borderRadius: 5, backgroundColor: brand.colors.error },
});

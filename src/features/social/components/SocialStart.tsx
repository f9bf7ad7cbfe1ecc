import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { GroupsView } from '@/features/groups/parts';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { NavBar } from '@/ui/bars/NavBar';
import type { NavItem } from '@/ui/bars/NavBarItem';
import { TabNavigator, type TabScreen } from '@/ui/bars/TabNavigator';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';
import { TutorialOverlay } from '@/ui/tutorial/TutorialOverlay';
import type { TutorialName } from '@/ui/tutorial/tutorialFlags';
import { FlowView } from './FlowView';
import { FriendsList } from './FriendsList';

export type SocialTab = Extract<TabScreen, { component: unknown }> & { label: TextKey };

export const flowTab: SocialTab = { name: 'SocialFlow', label: 'social.flow', component: FlowView };
export const friendsTab: SocialTab = { name: 'SocialFriends', label: 'social.friends', component: FriendsList };
export const groupsTab: SocialTab = { name: 'SocialGroups', label: 'social.groups', component: GroupsView };

interface Props {
  /** The member's picture in the header. */
  picture?: NavItem;
  /** At the header's other end. */
  button?: NavItem;
  showBack?: boolean;
  /** False inside a screen that has a header of its own. */
  hasHeader?: boolean;
  title?: TextKey;
  tabs: readonly SocialTab[];
  /** Whose word shows at the first visit. */
  guide?: Extract<TutorialName, 'social' | 'challenges'>;
}

/** The first screen of a social tab: the title, top tabs, and the guide's word at the first visit. */
export function SocialStart({ title = 'social.title', tabs, guide = 'social', hasHeader = true, ...props }: Props) {
  const screens = tabs.map(({ label, options, ...tab }) => ({
    ...tab,
    options: { tabBarLabel: strings(label), ...options },
  }));

  return (
    <TutorialOverlay name={guide} text={strings(`tutorial.${guide}_text`)}>
      <Screen topColor={brand.colors.container_background} edges={hasHeader ? ['top'] : []}>
        {hasHeader ? (
          <View style={styles.header}>
            <NavBar items={[props.picture, props.button]} hideBack={!props.showBack} />
            <View style={brand.styles.heroTopBar}>
              <Text role="heading" variant="h1">
                {strings(title)}
              </Text>
            </View>
          </View>
        ) : null}
        <TabNavigator screens={screens} />
      </Screen>
    </TutorialOverlay>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: brand.colors.container_background },
});

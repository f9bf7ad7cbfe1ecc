/*
 * Draws two parts for a group's picture: the corner buttons, which open a menu or the notification
 * sheet, and the texts with a way in for who is not a member. The group record comes in as a prop
 * and is not changed here; joining goes through the store, and what is offered follows from the
 * record's membership fields. Local state only says which sheet is open.
 */
import BellOff from 'lucide-react-native/icons/bell-off';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialGroupRecord } from '@/api/groups/records';
import { strings } from '@/i18n/strings';
import { textOf } from '@/lib/text';
import { useSubmit } from '@/lib/useSubmit';
import { pageOnTop } from '@/navigation/AppNavigation';
import { showMessage } from '@/store/dialogs';
import { joinGroup } from '@/store/groups/group/actions';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { BottomMenu, type MenuItem } from '@/ui/sheets/BottomMenu';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SwipedScrollView } from '@/ui/sheets/SwipeDown';
import { Text } from '@/ui/text/Text';
import { NotificationSheet } from './NotificationSheet';

const SHORT = 100;

interface ButtonsProps {
  group: SocialGroupRecord;
  menu: readonly MenuItem[];
}

/** The bell and the menu, for the corner of the group's picture. */
export function GroupButtons({ group, menu }: ButtonsProps) {
  // One value for both sheets, so that at most one can be open, and undefined closes either.
  const [open, setOpen] = useState<'menu' | 'notifications'>();
  const close = () => setOpen(undefined);
  return (
    <>
      <IconButton
        label={strings('home.notifications')}
        icon={group.notification_status === 'on' ? 'notifications' : BellOff}
        color="white"
        onPlate
        onPress={() => setOpen('notifications')}
      />
      <IconButton
        label={strings('kit.more')}
        icon="title_bar_menu"
        color="white"
        onPlate
        iconStyle={styles.menuIcon}
        onPress={() => setOpen('menu')}
      />
      <BottomMenu menu={menu} display={open === 'menu'} onCloseCB={close} />
      <NotificationSheet group={group} visible={open === 'notifications'} onClose={close} />
    </>
  );
}

/** Under the group's picture: what it is, and how to get in. */
export function GroupHeader({ group }: { group: SocialGroupRecord }) {
  const [isOpen, setOpen] = useState(false);
  const name = textOf(group.name);
  const description = textOf(group.description);
  // A text of 100 characters is shown whole. One of 101 is cut to two lines and gets the button
  // that opens the sheet with all of it.
  const isLong = description.length > SHORT;

  return (
    <View style={styles.texts}>
      <Text
        role="heading"
        variant="h1"
        onPicture
        align="center"
        numberOfLines={2}
        style={[styles.name, styles.passive]}
      >
        {name}
      </Text>
      <Text
        onPicture
        align="center"
        numberOfLines={isLong ? 2 : undefined}
        style={[styles.description, styles.passive]}
      >
        {description}
      </Text>
      {isLong ? (
        <TextButton text={strings('notations.read_more')} showArrow={false} onPress={() => setOpen(true)} />
      ) : null}
      <MembershipOffer group={group} />
      <BottomSheet canBePulled visible={isOpen} onClose={() => setOpen(false)} title={name}>
        <SwipedScrollView contentContainerStyle={styles.sheet}>
          <Text style={styles.description}>{description}</Text>
        </SwipedScrollView>
      </BottomSheet>
    </View>
  );
}

/**
 * Nothing for a member. Otherwise the fields add up: applied only gives the faded button, which
 * can still be pressed and asks again; invited only gives the question and the join button;
 * applied and invited gives all three; neither gives the join button alone.
 */
function MembershipOffer({ group }: { group: SocialGroupRecord }) {
  const dispatch = useAppDispatch();
  const join = useSubmit(async () => {
    // Taken before the request, so that after the wait the message is left out if another page has
    // come on top.
    const { isOnTop } = pageOnTop();
    if ((await dispatch(joinGroup(group.id))) && isOnTop()) {
      showMessage(strings('social.join_group'), strings('social.invite_request_label'));
    }
  });
  if (group.is_member) return null;

  // Both buttons share one submit, so when both are there they show loading together.
  const press = { onPress: join.run, loading: join.busy };
  return (
    <>
      {group.has_applied ? (
        <GradientButton {...press} text={strings('social.request_sent')} style={styles.applied} />
      ) : null}
      {group.is_invited ? (
        <Text onPicture align="center" style={styles.passive}>
          {strings('social.join_group_question')}
        </Text>
      ) : null}
      {group.is_invited || !group.has_applied ? (
        <GradientButton {...press} text={strings('social.join_group')} colorPreset="primary" />
      ) : null}
    </>
  );
}

/**
 * box-none together with the passive texts lets a touch beside the buttons through to what lies
 * behind the header, while the buttons still take theirs.
 */
const styles = StyleSheet.create({
  menuIcon: { transform: [{ rotate: '90deg' }] },
  texts: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 20,
    pointerEvents: 'box-none',
  },
  passive: { pointerEvents: 'none' },
  name: { alignSelf: 'stretch' },
  description: { lineHeight: 20 },
  applied: { opacity: 0.5 },
  sheet: { paddingHorizontal: 20, paddingBottom: 32 },
});

/*
 * Draws a group as a small tile that opens it on a press, with a badge on the picture for admins
 * when applications are waiting.
 */
import { StyleSheet, View } from 'react-native';
import type { SocialGroupRecord } from '@/api/groups/records';
import { amountText } from '@/i18n/unitTexts';
import { joinTexts, textOf } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { NumberBadge } from '@/ui/feedback/NumberBadge';
import { Avatar } from '@/ui/images/Avatar';
import { Text } from '@/ui/text/Text';

/** A group's tile: its round picture over its name. Its admins see how many wait to be let in. */
export function GroupListItem({ group }: { group: SocialGroupRecord }) {
  const name = textOf(group.name);
  // Zero stands for nothing to show, whether the member is no admin or nobody has applied: an
  // admin with 3 applications gets 3, another member of the same group gets 0. Both the label and
  // the badge go by this number, so they agree.
  const waiting = group.is_admin && group.application_count > 0 ? group.application_count : 0;
  return (
    <Touchable
      label={joinTexts([name, waiting && amountText(waiting)])}
      onPress={() => ReactNavigationActions.group({ group })}
      style={styles.tile}
    >
      <View>
        <Avatar uri={group.image} name={name} size={72} />
        {waiting ? (
          <View style={styles.badge}>
            <NumberBadge number={waiting} />
          </View>
        ) : null}
      </View>
      <Text variant="smallBody" align="center" numberOfLines={2}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * The negative offsets let the badge hang over the picture's corner.
 */
const styles = StyleSheet.create({
  tile: { width: 100, alignItems: 'center', gap: 8, paddingVertical: 8 },
  badge: { position: 'absolute', top: -4, right: -8 },
});

/*
 * Shows the member's own standing in a box: avatar, place and points, such as "#3" above "120 xp".
 * The place and points come from the `result` prop, while the name and picture come from the
 * signed-in user in the store.
 */
import { StyleSheet, View } from 'react-native';
import type { CampaignChallengeRecord } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Avatar } from '@/ui/images/Avatar';
import { Text } from '@/ui/text/Text';

/**
 * Without null or undefined, so the caller has to check that there is a result before drawing this
 * view, as `ThisWeek` does.
 */
type CurrentResult = NonNullable<CampaignChallengeRecord['participant_info']['current_result']>;

/** The member's own place and points this week. */
export function CampaignChallengeCurrentPositionView({ result }: { result: CurrentResult }) {
  const user = useAppSelector(selectUser);
  return (
    <View style={styles.box}>
      <Text>{strings('campaign_challenge.current_position_title')}</Text>
      <Avatar uri={user.image} name={displayName(user)} size={50} />
      <Text variant="h2" size={24}>
        #{result.position}
      </Text>
      <Text variant="h7" color={brand.colors.highlight}>
        {result.result} xp
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: brand.radius,
    backgroundColor: brand.colors.grey_background,
  },
});

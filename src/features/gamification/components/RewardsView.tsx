/*
 * Lists the member's rewards as cards and shows the voucher of one in a bottom sheet. A card only
 * reports its press; the view then holds the chosen reward and opens the sheet with its title,
 * description and code. The list comes from a dispatched load and is loaded again at a return.
 */
import Gift from 'lucide-react-native/icons/gift';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { OwnedReward } from '@/api/gamification/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getZezoRewards_nostate } from '@/store/gamification/actions';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';
import { shownDescription } from '../missions';

/**
 * One flag, is_used, sets the colour, the text and the disabled state of the button together. The
 * voucher of a used reward therefore can't be opened from its card, though the card stays in the
 * list.
 */
function RewardCard({ reward, onCollect }: { reward: OwnedReward; onCollect: () => void }) {
  const { title, is_used } = reward.zezo_shop_item;
  return (
    <Card padded={false}>
      <RemotePicture uri={reward.icon} style={styles.picture} />
      <View style={styles.texts}>
        <Text role="heading" variant="h4">
          {title}
        </Text>
        <GradientButton
          size="medium"
          colorPreset={is_used ? 'unselected' : 'primary'}
          disabled={is_used}
          text={strings(is_used ? 'gamification.used_reward' : 'gamification.display_reward')}
          onPress={onCollect}
        />
      </View>
    </Card>
  );
}

/**
 * Scrolls, so that the code under a long description can still be reached. The code is selectable,
 * so that it can be copied.
 */
function Voucher({ reward }: { reward: OwnedReward }) {
  const { title, description, code } = reward.zezo_shop_item;
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.voucher}>
      <RemotePicture uri={reward.icon} style={[styles.picture, styles.rounded]} />
      <Text variant="h4" align="center">
        {title}
      </Text>
      <Text align="center">{shownDescription(description)}</Text>
      <View style={styles.code}>
        <Text variant="h2" align="center" selectable>
          {code}
        </Text>
      </View>
    </ScrollView>
  );
}

/** What the member has earned, each with a voucher to show at the gym. */
export function RewardsView() {
  const dispatch = useAppDispatch();
  // The default stands in only while the result is undefined, so the list has an array from the
  // first render. The remaining states go to the list as they are.
  const { result = [], ...states } = useLoad(() => dispatch(getZezoRewards_nostate()));
  // A reward may have been used while the member was elsewhere; the new load lets its card show
  // that.
  useReturn(states.onRefresh);
  // Kept apart from isOpen on purpose: closing only clears the flag, so the voucher stays in the
  // sheet and doesn't vanish from it as it closes. It holds the reward as it was when pressed, and
  // a reload of the list doesn't replace it.
  const [chosen, setChosen] = useState<OwnedReward>();
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <List
        {...states}
        data={result}
        keyExtractor={({ zezo_shop_item }, index) => `${zezo_shop_item.code}${index}`}
        contentContainerStyle={styles.list}
        empty={{ icon: Gift, title: strings('gamification.no_rewards') }}
        renderItem={({ item }) => (
          <RewardCard
            reward={item}
            onCollect={() => {
              setChosen(item);
              setIsOpen(true);
            }}
          />
        )}
      />
      <BottomSheet visible={isOpen} onClose={() => setIsOpen(false)} title={strings('gamification.reward')}>
        {chosen ? <Voucher reward={chosen} /> : null}
      </BottomSheet>
    </>
  );
}

/**
 * The aspect ratio gives a picture its height before it has loaded, so that the texts below don't
 * jump: 320 wide makes 180 high. The grey fills that place until then.
 */
const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  picture: { width: '100%', aspectRatio: 16 / 9, backgroundColor: brand.colors.grey_background },
  rounded: { borderRadius: brand.radius },
  texts: { gap: 12, padding: 16 },
  voucher: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  code: { padding: 16, borderWidth: 1, borderColor: brand.colors.border, borderRadius: brand.controlRadius },
});

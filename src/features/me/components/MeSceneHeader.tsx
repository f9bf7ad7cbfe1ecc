/*
 * Builds the top card of a member's page from the user record alone. The picture rises above the
 * card's edge and carries up to two badges, with the name below it. The gamified flag decides
 * whether level, coins, points and the card's shadow appear, while the rank badge depends on the
 * rank and merely moves aside for the level. Content from the caller comes last, for players and
 * others alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ZezoRecord } from '@/api/user/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { sumOf } from '@/features/gamification/rewards';
import { strings } from '@/i18n/strings';
import { numberText } from '@/i18n/unitTexts';
import type { HeldUser } from '@/store/user/state';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';
import { XpBar } from './XpBar';

/**
 * The card's margin, the picture's offset and the place of the rank badge are all worked out from
 * this size, so they follow when it changes.
 */
const AVATAR = 77;
const { highlight, light_text } = brand.colors;

/**
 * The picture is taken out of the layout, so the number is centred over it. The badge itself is
 * placed from the right edge of the avatar's box, and a negative value lets it stick out.
 */
function Badge({ value, right }: { value: number; right: number }) {
  return (
    <View style={[styles.badge, { right }]}>
      <Picture name="rank_profile" size={44} style={styles.badgePicture} />
      <ScalingText variant="h7" color={brand.colors.white}>
        {value}
      </ScalingText>
    </View>
  );
}

/**
 * Missing points count as 0, and the reward line is left out when the coins of the next level add
 * up to nothing.
 */
function Points({ zezo }: { zezo: ZezoRecord }) {
  const reward = sumOf(zezo.rewards, 'coin');
  return (
    <View style={styles.points}>
      <Text variant="tabText" color={light_text}>
        {strings('zezo.xp')}
      </Text>
      <Text variant="h1" color={highlight}>
        {numberText(zezo.total_xp ?? 0)}
      </Text>
      <XpBar current={zezo.current_xp} needed={zezo.level_xp} />
      {reward > 0 ? (
        <View style={styles.line}>
          <Text
            variant="smallBody"
            color={light_text}
          >{`${strings('zezo.next_level_reward')} ${numberText(reward)}`}</Text>
          <Picture name="credits_icon" size={16} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The label names the coins for a screen reader, as the content shows just an icon and a bare
 * number.
 */
function Coins({ coins = 0, onPress }: { coins?: number; onPress?: () => void }) {
  const label = strings('settings.coins', { coins });
  const content = (
    <>
      <Picture name="credits_icon" size={20} />
      <Text variant="h7">{coins}</Text>
    </>
  );
  // Without a handler the same content is a plain labelled view, so it is not announced as
  // something to press.
  if (onPress) {
    return (
      <Touchable label={label} hitSlop={12} onPress={onPress} style={styles.line}>
        {content}
      </Touchable>
    );
  }
  return (
    <View accessible aria-label={label} style={styles.line}>
      {content}
    </View>
  );
}

interface Props {
  user: HeldUser;
  bottomContent?: ReactNode;
  /** What the coins are for, on a press. */
  showShopTeaser?: () => void;
}

/** Who the member is and, when they play along, their level, coins and points. */
export function MeSceneHeader({ user, bottomContent, showShopTeaser }: Props) {
  // A rank of 0 or none gives no badge, but a player without a level gets one that reads 0. With
  // both, the rank sits at right 77 - 16 = 61 and the level at -20: in a box of 77 + 8 = 85, the
  // 44 wide badges stick out by 20 on either side.
  const { zezo, padelrank } = user;
  const name = displayName(user);
  return (
    <View style={[styles.card, zezo.gamified && brand.styles.shadowedRoundedCard]}>
      <View style={styles.who}>
        <View style={styles.avatar}>
          <Avatar uri={user.image} name={name} size={AVATAR} />
          {/* Side by side when there are two, so that both can be read. */}
          {padelrank?.rank ? <Badge value={padelrank.rank} right={zezo.gamified ? AVATAR - 16 : -20} /> : null}
          {zezo.gamified ? <Badge value={zezo.level ?? 0} right={-20} /> : null}
        </View>
        <Text variant="h3" align="center">
          {name}
        </Text>
        {zezo.gamified ? <Coins coins={zezo.coins} onPress={showShopTeaser} /> : null}
      </View>
      {zezo.gamified ? <Points zezo={zezo} /> : null}
      {bottomContent}
    </View>
  );
}

/**
 * The card keeps 77 / 2 + 4 = 42.5 free above itself. The avatar starts at the padding of 16 and
 * moves up by 77 / 2 + 20 = 58.5, so it rises by that same 42.5. Change the padding or either
 * margin and the other has to follow.
 */
const styles = StyleSheet.create({
  card: {
    gap: 14,
    marginTop: AVATAR / 2 + 4,
    padding: 16,
    borderRadius: brand.radius,
    backgroundColor: brand.colors.container_background,
  },
  who: { alignItems: 'center', gap: 6 },
  avatar: {
    marginTop: -AVATAR / 2 - 20,
    padding: 4,
    borderRadius: AVATAR,
    backgroundColor: brand.colors.container_background,
  },
  badge: { position: 'absolute', bottom: -4, width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badgePicture: { position: 'absolute' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  points: { alignItems: 'center', gap: 6 },
});

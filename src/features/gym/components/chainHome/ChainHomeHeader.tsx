import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { joinTexts } from '@/lib/text';
import type { UnusedReward } from '@/store/gamification/state';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { SafeAreaInsets } from '@/ui/layout/SafeAreaInsets';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { OwnBookings } from './OwnBookings';
import { RewardCard } from './RewardCard';

const { dark_background, green, white } = brand.colors;
// The picture comes out of the dark at the right, clear of the texts.
const across = [dark_background, withOpacity(dark_background, 0.1)] as const;
// Also behind the white buttons of the bar.
const down = [withOpacity(dark_background, 0.85), withOpacity(dark_background, 0.6), dark_background] as const;

const leftEdge = { x: 0.32, y: 0.5 };
const rightEdge = { x: 1, y: 0.5 };

function Greeting({ isCheckedIn }: { isCheckedIn: boolean }) {
  const { firstname } = useAppSelector(selectUser);
  return (
    <View style={styles.greeting}>
      <Text role="heading" variant="h1" onPicture numberOfLines={2} style={styles.name}>
        {joinTexts([strings('welcome'), firstname], ' ')}
      </Text>
      {/* Its room is kept: beside a long name it takes a line of its own, and would push the page. */}
      <View style={[styles.badge, isCheckedIn && styles.shown]}>
        {isCheckedIn ? (
          <>
            <View style={styles.dot} />
            <Text variant="h8">{strings('checked_in')}</Text>
          </>
        ) : null}
      </View>
    </View>
  );
}

interface Props {
  isCheckedIn: boolean;
  reward: UnusedReward | null;
}

/** The member's own day at the gym: who they are, what they have booked, and what they can fetch. */
export function ChainHomeHeader({ isCheckedIn, reward }: Props) {
  return (
    <>
      <View>
        <View style={styles.ground}>
          <View style={styles.picture}>
            <Picture name="gym_background" fill />
          </View>
          <LinearGradient colors={across} start={leftEdge} end={rightEdge} style={StyleSheet.absoluteFill} />
          <LinearGradient colors={down} style={StyleSheet.absoluteFill} />
        </View>
        <Greeting isCheckedIn={isCheckedIn} />
        <OwnBookings />
      </View>
      {reward ? <RewardCard reward={reward} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  // The cards of the bookings stand half on it.
  ground: {
    ...StyleSheet.absoluteFill,
    bottom: 72,
    overflow: 'hidden',
    backgroundColor: dark_background,
    pointerEvents: 'none',
  },
  picture: { ...StyleSheet.absoluteFill, left: '32%', right: '-32%' },
  greeting: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingTop: SafeAreaInsets.insetsTop + 68,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  name: { flexShrink: 1 },
  badge: {
    minWidth: 112,
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: brand.pillRadius,
  },
  shown: { backgroundColor: white },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: green },
});

import { Animated, StyleSheet } from 'react-native';
import { Picture } from '@/ui/Picture';

const PARTICLES = 5;
const LIFE_MS = 600;
const SEGMENTS = 10;
/** How far each would fly, and how far it is pulled back down meanwhile. */
const REACH = 110;
const FALL = 50;

const steps = Array.from({ length: SEGMENTS + 1 }, (_, step) => step / SEGMENTS);
const inputRange = steps.map((step) => step * LIFE_MS);

/** The paths fan out over half a circle. */
const paths = Array.from({ length: PARTICLES }, (_, index) => {
  const angle = (Math.PI * (index + 0.5)) / PARTICLES;
  return {
    x: steps.map((step) => Math.cos(angle) * REACH * step),
    y: steps.map((step) => FALL * step ** 2 - Math.sin(angle) * REACH * step),
  };
});

/** A few sparks that fly up from the middle of its parent's foot, as `time` passes in milliseconds. */
export function ParticleBurst({ time }: { time: Animated.Value }) {
  const follow = (outputRange: number[]) => time.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const opacity = follow(steps.map((step) => 1 - step ** 3));
  return paths.map(({ x, y }) => (
    <Animated.View
      key={x.at(-1)}
      style={[styles.particle, { opacity, transform: [{ translateX: follow(x) }, { translateY: follow(y) }] }]}
    >
      <Picture name="particle" size={18} />
    </Animated.View>
  ));
}

const styles = StyleSheet.create({ particle: { position: 'absolute', bottom: 0 } });

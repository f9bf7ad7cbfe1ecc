import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import type { ImageName } from '@/config/style';
import type { Gradient } from '../buttons/buttonColors';
import { useReducedMotion } from '../motion/useReducedMotion';
import { HeaderPicture } from './HeaderPicture';
import { type over, shifted } from './scrolling';

export interface HeaderBackdropProps {
  /** The name of one of the edition's pictures, or an address. */
  backgroundImage?: string | null;
  /** Until a picture at an address is known, and has loaded. */
  backgroundStandIn?: ImageName;
  /** Drawn diagonally when there is no picture. */
  backgroundGradient?: Gradient;
  backgroundColor?: string;
  /** Lies under the picture and darkens it. */
  navbarColor?: string;
  /** The picture or gradient at full strength. */
  clearBackground?: boolean;
}

interface Props extends HeaderBackdropProps {
  collapsing: ReturnType<typeof over>;
  /** How far the header rises. The backdrop moves against it, and so seems to lag behind. */
  distance: number;
}

const PARALLAX = 50;

export function HeaderBackdrop(props: Props) {
  const { backgroundGradient = ['#FFF', '#FFF'], navbarColor = '#000', collapsing, distance } = props;
  const backgroundImage = props.backgroundImage || props.backgroundStandIn;
  const still = useReducedMotion();
  const opacity = props.clearBackground ? 1 : collapsing(1, 0.6);
  const lag = backgroundImage ? Math.max(0, distance - PARALLAX) : distance;

  return (
    <View style={[styles.cover, { backgroundColor: navbarColor }]}>
      <Animated.View
        style={[styles.cover, { opacity, backgroundColor: backgroundImage ? undefined : props.backgroundColor }]}
      >
        <Animated.View style={[styles.cover, { opacity }, !still && shifted(collapsing(0, lag))]}>
          {backgroundImage ? (
            <HeaderPicture source={backgroundImage} standIn={props.backgroundStandIn} />
          ) : (
            <LinearGradient
              colors={backgroundGradient}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 1 }}
              style={styles.cover}
            />
          )}
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

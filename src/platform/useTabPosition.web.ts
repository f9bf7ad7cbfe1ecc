import { useState } from 'react';
import { Animated } from 'react-native';

/** Setting it to where it is changes nothing. */
class Position extends Animated.Value {
  override setValue(value: number): void {
    this.stopAnimation((held) => {
      if (value !== held) super.setValue(value);
    });
  }
}

/**
 * In a browser, metro.config.js gives this to the top tabs. They put themselves in place as they open, also where they
 * stand already. React then drew them anew, and ran every effect of the screen, before the first frame could show.
 */
export const useAnimatedValue = (initial: number): Animated.Value => useState(() => new Position(initial))[0];

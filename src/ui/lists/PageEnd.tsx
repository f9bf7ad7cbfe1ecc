import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLooks } from './useLooks';

const LOOK_EVERY_MS = 300;

/**
 * Asks for the next page for as long as the end of the list can be seen. React Native asks only when the list has
 * grown, which it has not after a page that does not fill the screen.
 */
export function PageEnd({ onSeen }: { onSeen: () => void }) {
  const { width, height } = useWindowDimensions();
  const end = useRef<View>(null);
  const lastPlace = useRef<number>(undefined);
  const look = () =>
    end.current?.measureInWindow((x, y, ownWidth) => {
      // While rows are still being drawn above it, it moves. Without a width it is on a hidden screen.
      const rests = y === lastPlace.current;
      lastPlace.current = y;
      if (rests && ownWidth > 0 && x >= 0 && x < width && y >= 0 && y < height) onSeen();
    });
  useLooks(look, LOOK_EVERY_MS);
  return <View ref={end} style={styles.end} />;
}

const styles = StyleSheet.create({ end: { height: 1, marginTop: -1 } });

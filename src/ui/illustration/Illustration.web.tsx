import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { style } from '@/config/style';
import { illustrationNames } from '@/resources/__base/illustrations';
import type { CanvasProps } from './Canvas';

let fetched: typeof import('./Canvas') | undefined;

/** A browser fetches the drawings when the first one is needed. If that fails, the next picture tries again. */
export function Illustration(props: CanvasProps) {
  const [drawings, setDrawings] = useState(fetched);
  useEffect(() => {
    if (!drawings) fetchDrawings().then(setDrawings, () => {});
  }, [drawings]);

  if (drawings) return <drawings.Canvas {...props} />;
  // White text stands on backdrops, and has to be readable meanwhile.
  return illustrationNames.backdrop.some((name) => name === props.name) ? <View style={styles.ground} /> : null;
}

async function fetchDrawings() {
  fetched = await import('./Canvas');
  return fetched;
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: style.colors.dark_background } });

import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useReorderableDrag } from 'react-native-reorderable-list';
import type { MenuItem } from '../sheets/BottomMenu';

interface Props {
  label: string;
  onPress: () => void;
  /** What a screen reader offers in place of the drag. */
  moves: readonly MenuItem[];
  children: ReactNode;
}

/** How long a row is held before it can be dragged. */
export const PICK_UP_MS = 300;

/** Not a `Touchable`: there a right click counts as a long press, and would pick up a row that nothing holds. */
export function DraggableRow({ label, onPress, moves, children }: Props) {
  const drag = useReorderableDrag();
  return (
    <Pressable
      role="button"
      aria-label={label}
      accessibilityActions={moves.map(({ title }) => ({ name: title, label: title }))}
      onAccessibilityAction={({ nativeEvent }) => moves.find(({ title }) => title === nativeEvent.actionName)?.action()}
      onPress={onPress}
      onLongPress={drag}
      delayLongPress={PICK_UP_MS}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexShrink: 1, userSelect: 'none' },
  pressed: { opacity: 0.6 },
});

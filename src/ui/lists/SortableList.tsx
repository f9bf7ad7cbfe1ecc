import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureHandlerRootView, type PanGesture } from 'react-native-gesture-handler';
import ReorderableList, { type ReorderableListProps } from 'react-native-reorderable-list';
import { keepTouchScrolling } from '@/platform/touchScrolling';

/**
 * Leaves a sideways swipe to the navigator, which goes back on it. The list wants a gesture from the builder, but
 * calls it by a type name that the gesture handler has since given to its hooks.
 */
const verticalPan = () => Gesture.Pan().activeOffsetX([-20, 20]).activeOffsetY([0, 0]) as unknown as PanGesture;

/** A list whose `DraggableRow`s are sorted by dragging them. Import it only in screens: it loads the gesture libraries. */
export function SortableList<Item>(props: Omit<ReorderableListProps<Item>, 'panGesture'>) {
  const [panGesture] = useState(verticalPan);
  return (
    // The root is mounted here and not around the app, so that no start loads the libraries.
    <GestureHandlerRootView style={styles.fill}>
      <ReorderableList
        keyboardShouldPersistTaps="handled"
        {...props}
        ref={keepTouchScrolling}
        panGesture={panGesture}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

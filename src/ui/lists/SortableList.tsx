import { Platform, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import ReorderableList, { type ReorderableListProps } from 'react-native-reorderable-list';
import { keepTouchScrolling } from '@/platform/touchScrolling';
import { useRoomAtFoot } from '../layout/useRoomAtFoot';
import { PICK_UP_MS } from './DraggableRow';

/** On a phone, the start of a pan ends every press beneath it. So it must come after the row was picked up. */
const panAfter = Platform.OS === 'web' ? undefined : PICK_UP_MS + 50;

/** A list whose `DraggableRow`s are sorted by dragging them. Import it only in screens: it loads the gesture libraries. */
export function SortableList<Item>(props: ReorderableListProps<Item>) {
  const contentContainerStyle = useRoomAtFoot(props.contentContainerStyle);
  return (
    // The root is mounted here and not around the app, so that no start loads the libraries.
    <GestureHandlerRootView style={styles.fill}>
      <ReorderableList
        keyboardShouldPersistTaps="handled"
        {...props}
        {...{ contentContainerStyle }}
        ref={keepTouchScrolling}
        panActivateAfterLongPress={panAfter}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

import type { FunctionComponent } from 'react';
import { type CellRendererProps, View } from 'react-native';

type Cell = FunctionComponent<Pick<CellRendererProps<unknown>, 'children' | 'onFocusCapture' | 'onLayout' | 'style'>>;

const cells = new Map<string, Cell>();

/**
 * For `CellRendererComponent`, in place of a `gap`: the room between two rows belongs to the upper one. React Native
 * looks for the row at a position, and where it finds none, it draws the list anew from its first row.
 */
export function cellWithRoom(room: number, horizontal = false): Cell {
  const key = `${room} ${horizontal}`;
  const spacing = horizontal ? { paddingRight: room } : { paddingBottom: room };
  const cell =
    cells.get(key) ??
    (({ style, onLayout, onFocusCapture, children }) => (
      <View style={[style, spacing]} onLayout={onLayout} {...{ onFocusCapture }}>
        {children}
      </View>
    ));
  cells.set(key, cell);
  return cell;
}

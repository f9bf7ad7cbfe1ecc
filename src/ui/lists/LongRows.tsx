import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLooks } from './useLooks';

const BATCH = 30;
const LOOK_EVERY_MS = 100;

interface Props<Item> {
  items: readonly Item[];
  /** Draws an item with a `key`, as for `map`. */
  renderRow: (item: Item, index: number) => ReactNode;
}

/** Rows inside a page that scrolls as a whole. After the first thirty, more are drawn only as the member comes near. */
export function LongRows<Item>({ items, renderRow, from = 0 }: Props<Item> & { from?: number }) {
  const [reached, setReached] = useState(false);
  const to = from + BATCH;
  return (
    <>
      {items.slice(from, to).map((item, place) => renderRow(item, from + place))}
      {items.length <= to ? null : reached ? (
        // Each batch holds the next, so that one more leaves those before it as they are.
        <LongRows items={items} renderRow={renderRow} from={to} />
      ) : (
        <End onReached={() => setReached(true)} />
      )}
    </>
  );
}

/** Looks where it is on the screen: no scroll view tells its contents, and this must work in every one. */
function End({ onReached }: { onReached: () => void }) {
  const { width, height } = useWindowDimensions();
  const end = useRef<View>(null);
  const look = () =>
    end.current?.measureInWindow((x, y, _width, ownHeight) => {
      // Without a height it is on a hidden screen.
      if (ownHeight > 0 && x < 2 * width && y < 2 * height) onReached();
    });
  useLooks(look, LOOK_EVERY_MS);
  return <View ref={end} style={styles.end} />;
}

const styles = StyleSheet.create({ end: { minWidth: 1, minHeight: 1 } });

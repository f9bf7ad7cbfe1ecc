import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { RoundCheckbox } from '@/ui/fields/RoundCheckbox';

/** The line along a block's left edge. The pieces of its rows join into one. */
export const SideBar = ({ ends }: { ends?: boolean }) => <View style={[styles.sideBar, ends && styles.sideBarEnd]} />;

interface Props {
  /** Names the check box. */
  name: string;
  selected: boolean;
  completed: boolean;
  showSideBar?: boolean;
  onCheck: (completed: boolean) => void;
  /** A press anywhere beside the check box. For a screen reader the contents bring a button of their own. */
  onPress?: () => void;
  /** Keeps the check box at the top of tall contents. */
  checkAtTop?: boolean;
  children: ReactNode;
  /** Across the whole row, below the rest. */
  controls?: ReactNode;
}

/** A row that can be selected and ticked off. */
export function RowFrame(props: Props) {
  const { name, selected, completed, showSideBar, onCheck, onPress, checkAtTop, children, controls } = props;
  return (
    <View style={[styles.row, showSideBar && styles.inBlock]}>
      {showSideBar ? <SideBar /> : null}
      <View style={[styles.card, selected && styles.selected]}>
        <View style={styles.head}>
          <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.body}>
            {children}
          </Pressable>
          <RoundCheckbox
            label={`${strings('done')}: ${name}`}
            checked={completed}
            backgroundColor={brand.colors.primary}
            borderColor={brand.colors.primary}
            onPress={() => onCheck(!completed)}
            style={[styles.check, checkAtTop && styles.checkAtTop]}
          />
        </View>
        {controls ? <View style={styles.controls}>{controls}</View> : null}
      </View>
    </View>
  );
}

export const BLOCK_INDENT = 18;

const styles = StyleSheet.create({
  row: { paddingHorizontal: 8, paddingVertical: 1 },
  inBlock: { paddingLeft: BLOCK_INDENT },
  // One point into the next row, so that no gap shows where heights are rounded.
  sideBar: { position: 'absolute', top: 0, bottom: -1, left: 10, width: 3, backgroundColor: brand.colors.highlight },
  sideBarEnd: { bottom: 0, borderBottomLeftRadius: 2, borderBottomRightRadius: 2 },
  card: { borderRadius: Math.min(brand.radius + 4, 20) },
  selected: { backgroundColor: brand.colors.backplate.light },
  head: { flexDirection: 'row' },
  body: { flex: 1, gap: 10, paddingVertical: 8, paddingLeft: 8 },
  // Where it was before a selected row grew by its controls.
  check: { width: 56, maxHeight: 96, justifyContent: 'center' },
  checkAtTop: { alignSelf: 'flex-start', height: 56 },
  controls: { gap: 12, paddingTop: 4, paddingHorizontal: 8, paddingBottom: 12 },
});

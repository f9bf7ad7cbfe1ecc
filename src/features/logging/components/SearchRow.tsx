/*
 * Lays a search field in a row with whatever the owner puts beside it, and passes the typed text
 * on without searching itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { SearchField } from '@/ui/fields/SearchField';

interface Props {
  text: string;
  onChange: (text: string) => void;
  /** Beside the field. */
  children?: ReactNode;
}

export function SearchRow({ text, onChange, children }: Props) {
  return (
    <View style={styles.row}>
      <SearchField text={text} placeholder={strings('shop.search')} onChangeText={onChange} style={styles.field} />
      {children}
    </View>
  );
}

/**
 * `flex` lets the field take all the width that the children leave over.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 16, paddingVertical: 8 },
  field: { flex: 1 },
});

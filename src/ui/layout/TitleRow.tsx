import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { useTextScale } from '../text/useTextScale';

/** What a title needs beside its button. */
const TITLE_WIDTH = 120;

interface Props {
  title: string | ReactElement;
  /** At the right, or on a line of its own where a large text leaves no room for both. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The title of a section, and the way to all of it. */
export function TitleRow({ title, children, style }: Props) {
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.title, { flexBasis: TITLE_WIDTH * useTextScale() }]}>
        {typeof title === 'string' ? (
          <Text role="heading" variant="h4">
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 36,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
  },
  title: { flexGrow: 1, flexShrink: 1 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '@/ui/text/Text';
import { ExerciseThumbnail, type ThumbnailProps } from './ExerciseThumbnail';

export interface ExerciseLayoutProps extends Omit<ThumbnailProps, 'small'> {
  hideImage?: boolean;
  largeFonts?: boolean;
}

interface Props extends ExerciseLayoutProps {
  /** Whole where the popup can be opened, else cut to two lines. */
  notes: (string | undefined)[];
  /** For a dark ground: white, with a low picture. */
  small?: boolean;
  children: ReactNode;
}

/** What every row of an exercise has: its picture at the left, its lines and the coach's notes at the right. */
export function ExerciseLayout({ hideImage, largeFonts, notes, children, ...thumbnail }: Props) {
  const { enablePopup = true, small } = thumbnail;
  return (
    <View style={styles.row}>
      {hideImage ? null : <ExerciseThumbnail {...thumbnail} />}
      <View style={styles.lines}>
        {children}
        {[...new Set(notes)].filter(Boolean).map((note) => (
          <Text
            key={note}
            size={largeFonts ? 16 : 13}
            color={small ? brand.colors.white : brand.colors.light_text}
            numberOfLines={enablePopup ? undefined : 2}
          >
            {note}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  lines: { flex: 1, alignSelf: 'center', gap: 3 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

export interface StandingLook {
  /** Whether a line closes the row. */
  line?: boolean;
}

interface Props extends StandingLook {
  /** A picture, or a team's initials. */
  badge: ReactNode;
  /** The place and the name. */
  label: string;
  value: string;
  star?: 'star' | 'star_inactive';
  /** What the bar stands for, where the value says something else. */
  caption?: string;
  /** The length of the bar, from 0 to 100. */
  percent: number;
  onPress?: () => void;
}

/** A place in any of the challenges' toplists. */
export function Standing(props: Props) {
  const { badge, label, value, star, caption, percent, line, onPress } = props;
  const content = (
    <>
      {badge}
      <View style={styles.column}>
        <View style={styles.texts}>
          <Text variant="subTitle" numberOfLines={2} style={styles.label}>
            {label}
          </Text>
          <Text variant="h7">{value}</Text>
          {star ? <Picture name={star} size={18} /> : null}
        </View>
        {caption ? (
          <Text variant="smallBody" color={brand.colors.light_text}>
            {caption}
          </Text>
        ) : null}
        <ProgressBar percent={percent} height={6} />
      </View>
      {line ? <View style={styles.line} /> : null}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable label={joinTexts([label, value])} onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 74,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: brand.colors.container_background,
  },
  column: { flex: 1, gap: 6 },
  texts: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1 },
  line: {
    position: 'absolute',
    // Where the texts begin, beside the badge.
    left: 78,
    right: 0,
    // As `ListRow`'s.
    bottom: StyleSheet.hairlineWidth,
    height: StyleSheet.hairlineWidth,
    backgroundColor: brand.colors.border,
  },
});

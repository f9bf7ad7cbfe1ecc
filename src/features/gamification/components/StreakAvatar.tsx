import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Avatar } from '@/ui/images/Avatar';
import { StreakBadge } from './StreakBadge';

/** A member's picture, with a badge for as long as their main streak runs. */
export function StreakAvatar({ streak, ...avatar }: ComponentProps<typeof Avatar> & { streak?: number }) {
  return (
    <View style={styles.frame}>
      <Avatar {...avatar} />
      <StreakBadge streak={streak} size="large" />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { padding: 4, borderRadius: 1000, backgroundColor: brand.colors.white } });

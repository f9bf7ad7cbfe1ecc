import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { painted } from '@/lib/afterPaint';
import { CastButton, type Casting } from '@/platform/casting';
import { SafeAreaInsets } from '@/ui/layout/SafeAreaInsets';
import { lazyPart } from '@/ui/lazyPart';
import { Text } from '@/ui/text/Text';

/** The package behind it is large, and nothing is cast before the first frame. */
const CastWatch = lazyPart(() =>
  painted()
    .then(() => import('./CastWatch'))
    .then((m) => m.CastWatch),
);

/** Puts a bar above the app while it is casting. */
export function CastControlProvider({ children }: { children: ReactNode }) {
  const [{ connected, deviceName }, setCasting] = useState<Casting>({ connected: false });
  return (
    <View style={styles.fill}>
      <CastWatch onChange={setCasting} />
      {connected ? (
        <View style={styles.bar}>
          <Text variant="header" color={brand.colors.white} numberOfLines={1} style={styles.fill}>
            {deviceName ? `${strings('workout.casting_to')} ${deviceName}` : strings('workout.casting')}
          </Text>
          <CastButton label={strings('shell.cast')} color={brand.colors.white} size={20} />
        </View>
      ) : null}
      <View style={[styles.fill, connected && styles.underBar]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: Math.max(SafeAreaInsets.insetsTop, 10),
    paddingBottom: 10,
    paddingHorizontal: 20,
    backgroundColor: '#000',
  },
  // The room that screens keep for the status bar lies under the casting bar.
  underBar: { marginTop: -SafeAreaInsets.insetsTop },
});

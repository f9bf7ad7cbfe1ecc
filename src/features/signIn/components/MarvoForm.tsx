import type { ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { Screen } from '@/ui/layout/Screen';
import { Picture } from '@/ui/Picture';

interface Props {
  title: string;
  /** For the long forms: less room around the logo. */
  compact?: boolean;
  children: ReactNode;
}

/** The light frame of Marvo's forms, with the logo on top. */
export function MarvoForm({ title, compact, children }: Props) {
  return (
    <Screen background={brand.colors.container_background}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <TopBar title={title} />
      <KeyboardAwareScrollViewWrapper
        keyboardDismissMode={Platform.select({ ios: 'interactive', android: 'on-drag' })}
        contentContainerStyle={styles.column}
      >
        <Picture name="logotype_red" size={120} style={[styles.logo, compact && styles.compact]} />
        {children}
      </KeyboardAwareScrollViewWrapper>
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 40, paddingBottom: 40 },
  logo: { alignSelf: 'center', marginTop: 50, marginBottom: 50 },
  compact: { marginTop: 16, marginBottom: 24 },
});

import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { FormScreen } from '@/ui/layout/FormScreen';
import { Picture } from '@/ui/Picture';

interface Props {
  title: string;
  /** For the long forms: a higher bar, and less room around the logo. */
  compact?: boolean;
  children: ReactNode;
}

/** The light frame of Marvo's forms, with the logo on top. */
export function MarvoForm({ title, compact, children }: Props) {
  return (
    <FormScreen title={title} height={compact ? 64 : undefined} contentStyle={styles.column}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <Picture name="logotype_red" size={120} style={[styles.logo, compact && styles.compact]} />
      {children}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  column: { gap: 0, paddingTop: 0, paddingHorizontal: 40 },
  logo: { alignSelf: 'center', marginTop: 50, marginBottom: 50 },
  compact: { marginTop: 4, marginBottom: 24 },
});

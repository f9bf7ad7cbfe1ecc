/*
 * Puts a form's fields, given as children, into a scrolling column under a title bar and the logo.
 * The logo scrolls along with the children, while the bar stays outside the scroll wrapper and so
 * keeps its place.
 */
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
  children: ReactNode;
}

/** The light frame of Marvo's forms, with the logo on top. */
export function MarvoForm({ title, children }: Props) {
  // Android has no interactive dismissal of the keyboard, so a drag closes it there instead.
  return (
    <Screen background={brand.colors.container_background}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <TopBar title={title} />
      <KeyboardAwareScrollViewWrapper
        keyboardDismissMode={Platform.select({ ios: 'interactive', android: 'on-drag' })}
        contentContainerStyle={styles.column}
      >
        <Picture name="logotype_red" size={120} style={styles.logo} />
        {children}
      </KeyboardAwareScrollViewWrapper>
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 40, paddingBottom: 40 },
  logo: { alignSelf: 'center', marginTop: 16, marginBottom: 24 },
});

import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { FocusAwareStatusBar } from '../bars/FocusAwareStatusBar';
import { TopBar } from '../bars/TopBar';
import { GenericParallaxHeader } from '../headers/GenericParallaxHeader';
import type { MenuItem } from '../sheets/BottomMenu';

interface Props {
  title: string;
  /** The name of one of the edition's pictures, or an address. */
  picture?: string;
  menu: readonly MenuItem[];
  header: ReactNode;
  children: ReactNode;
}

const { gradients, page_background } = brand.colors;

/** The page of one entry: its sections under a picture that shrinks to a bar. */
export function DetailPage({ title, picture, menu, header, children }: Props) {
  return (
    // On iOS the scroll view makes room for the keyboard by itself.
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={styles.fill}>
      <FocusAwareStatusBar barStyle="light-content" />
      <GenericParallaxHeader
        title={title}
        headerHeight={140}
        hideTabs
        backgroundImage={picture}
        backgroundGradient={[gradients.header.start, gradients.header.end]}
        clearBackground={!picture}
        scrollViewProps={{ style: styles.ground, automaticallyAdjustKeyboardInsets: true }}
        renderNavBar={() => <TopBar transparent menu={menu} />}
        renderHeaderContent={() => header}
        renderContent={() => <View style={styles.body}>{children}</View>}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { backgroundColor: page_background },
  body: { gap: 22, paddingTop: 20, paddingBottom: 50 },
});

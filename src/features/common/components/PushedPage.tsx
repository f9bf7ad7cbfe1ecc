import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { TopBar } from '@/ui/bars/TopBar';
import type { BarButton } from '@/ui/bars/TopBarButton';
import { Screen } from '@/ui/layout/Screen';
import type { MenuItem } from '@/ui/sheets/BottomMenu';

interface Props {
  title?: string;
  background?: string;
  isModal?: boolean;
  buttons?: readonly BarButton[];
  /** Behind an overflow button. */
  menu?: readonly MenuItem[];
  children: ReactNode;
}

/** A pushed screen with its bar. */
export function PushedPage({ title, background, isModal, buttons, menu, children }: Props) {
  return (
    <Screen background={background}>
      <View style={[styles.bar, isModal && styles.modal]}>
        <TopBar title={title} buttons={buttons} menu={menu} />
      </View>
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: brand.colors.container_background },
  modal: { paddingTop: 8 },
});

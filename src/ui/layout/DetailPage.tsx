import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { FocusAwareStatusBar } from '../bars/FocusAwareStatusBar';
import { TopBar } from '../bars/TopBar';
import type { BarButton } from '../bars/TopBarButton';
import { GenericParallaxHeader } from '../headers/GenericParallaxHeader';
import type { MenuItem } from '../sheets/BottomMenu';
import { FloatingHeight } from './FloatingButtons';
import { KeyboardRoom } from './KeyboardRoom';
import { useKeyboardInsets } from './useKeyboardInsets';

interface Props {
  title: string;
  /** The name of one of the edition's pictures, or an address. */
  picture?: string;
  isPictureBehind?: boolean;
  /** Of the expanded header below the bar. */
  headerHeight?: number;
  menu?: readonly MenuItem[];
  buttons?: readonly BarButton[];
  header: ReactNode;
  /** `FloatingButtons`. */
  footer?: ReactNode;
  children: ReactNode;
}

const { gradients, page_background } = brand.colors;

/** The page of one entry: its sections under a picture that shrinks to a bar. */
export function DetailPage(props: Props) {
  const { title, picture, isPictureBehind, headerHeight = 165, menu, buttons, header, footer, children } = props;
  const automaticallyAdjustKeyboardInsets = useKeyboardInsets();
  const [footerHeight, setFooterHeight] = useState(0);
  // A notice may join the buttons.
  const body = [styles.body, !!footer && { paddingBottom: footerHeight + 24 }];
  return (
    <KeyboardRoom>
      <FocusAwareStatusBar barStyle="light-content" />
      <GenericParallaxHeader
        title={title}
        headerHeight={headerHeight}
        hideTabs
        backgroundImage={picture}
        isPictureBehind={isPictureBehind}
        backgroundGradient={[gradients.header.start, gradients.header.end]}
        clearBackground={!picture}
        // It may hold nothing but text, which the keyboard must be able to scroll too.
        scrollViewProps={{ style: styles.ground, automaticallyAdjustKeyboardInsets, tabIndex: 0 }}
        renderNavBar={(isOnPhoto) => <TopBar transparent displayBackPlate={isOnPhoto} menu={menu} buttons={buttons} />}
        renderHeaderContent={() => header}
        renderContent={() => <View style={body}>{children}</View>}
      />
      <FloatingHeight value={setFooterHeight}>{footer}</FloatingHeight>
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: page_background },
  body: { gap: 22, paddingTop: 20, paddingBottom: 50 },
});

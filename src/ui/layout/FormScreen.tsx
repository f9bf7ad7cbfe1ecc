import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { TopBar } from '../bars/TopBar';
import { KeyboardAwareScrollViewWrapper } from './KeyboardAwareScrollViewWrapper';
import { PageFooter } from './PageFooter';
import { Screen } from './Screen';

interface Props extends ComponentProps<typeof TopBar> {
  children: ReactNode;
  /** Stays at the foot of the screen, as a rule the button that saves. */
  footer?: ReactNode;
  background?: string;
  /** Laid over the padding and the gaps of the scrolling column. */
  contentStyle?: StyleProp<ViewStyle>;
}

/** A whole form screen: a top bar, which takes the other properties, over a column of fields. */
export function FormScreen({ children, footer, background, contentStyle, ...bar }: Props) {
  return (
    <Screen
      background={background ?? brand.colors.container_background}
      edges={footer ? undefined : ['top']}
      topColor={brand.colors.container_background}
    >
      <TopBar {...bar} />
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={[styles.content, contentStyle]}
        footer={
          footer ? (
            <PageFooter>
              <View style={styles.footer}>{footer}</View>
            </PageFooter>
          ) : null
        }
      >
        {children}
      </KeyboardAwareScrollViewWrapper>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, padding: 20, paddingBottom: 40 },
  // As wide as the fields.
  footer: { gap: 12, paddingHorizontal: 4 },
});

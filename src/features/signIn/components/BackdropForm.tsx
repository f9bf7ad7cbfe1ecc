/*
 * Puts a scrolling form on the login picture under a transparent bar, and exports the look that
 * its fields should have. Both follow the brand's sign-in settings, which are read once as the
 * module loads. `atFoot` moves the form to the bottom and sets its texts to the left.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { TopBar } from '@/ui/bars/TopBar';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { Backdrop } from './Backdrop';

interface Props extends Pick<ComponentProps<typeof TopBar>, 'title' | 'hideBack'> {
  children: ReactNode;
}

const { atFoot, solidFields } = brand.signIn;

/** How the fields of such a form are drawn. */
export const backdropFields = {
  dark: !solidFields,
  errorColor: 'white',
  textStyle: atFoot && ({ textAlign: 'left', paddingLeft: 16 } as const),
};

/** A form on the backdrop. */
export function BackdropForm({ children, ...bar }: Props) {
  return (
    <Backdrop picture="login_bg">
      <TopBar transparent displayBackPlate={atFoot} {...bar} />
      <KeyboardAwareScrollViewWrapper contentContainerStyle={[styles.column, atFoot && styles.atFoot]}>
        {children}
      </KeyboardAwareScrollViewWrapper>
    </Backdrop>
  );
}

/**
 * `flexGrow` stretches a short form to the full height, so that it can be centred, and still lets
 * a long one scroll. `atFoot` stands later in the style list and so replaces the centring and the
 * side padding of 40.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 40, paddingTop: 12, paddingBottom: 40 },
  atFoot: { justifyContent: 'flex-end', paddingHorizontal: 20 },
});

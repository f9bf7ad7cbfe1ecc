import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { TopBar } from '@/ui/bars/TopBar';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import type { BackdropScreen } from '../backdrops';
import { Backdrop } from './Backdrop';

interface Props extends Pick<ComponentProps<typeof TopBar>, 'title' | 'hideBack'> {
  screen: BackdropScreen;
  children: ReactNode;
}

/** A form in the middle of the backdrop. Fendra's stand at its foot, and leave the picture free. */
export function BackdropForm({ screen, children, ...bar }: Props) {
  const atFoot = isWL(FENDRA) && screen !== 'signup';
  return (
    <Backdrop screen={screen}>
      <TopBar transparent displayBackPlate={atFoot} {...bar} />
      <KeyboardAwareScrollViewWrapper contentContainerStyle={[styles.column, atFoot && styles.atFoot]}>
        {children}
      </KeyboardAwareScrollViewWrapper>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 40, paddingTop: 12, paddingBottom: 40 },
  atFoot: { justifyContent: 'flex-end', paddingHorizontal: 20 },
});

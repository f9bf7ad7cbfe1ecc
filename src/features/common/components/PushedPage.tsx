import type { ReactNode } from 'react';
import { TopBar } from '@/ui/bars/TopBar';
import type { BarButton } from '@/ui/bars/TopBarButton';
import { Screen } from '@/ui/layout/Screen';
import type { MenuItem } from '@/ui/sheets/BottomMenu';

interface Props {
  title?: string;
  background?: string;
  buttons?: readonly BarButton[];
  /** Behind an overflow button. */
  menu?: readonly MenuItem[];
  children: ReactNode;
}

/** A pushed screen with its bar. */
export function PushedPage({ title, background, buttons, menu, children }: Props) {
  return (
    <Screen background={background}>
      <TopBar title={title} buttons={buttons} menu={menu} />
      {children}
    </Screen>
  );
}

/*
 * Lays out a screen with a top bar above its content. One animated value links the two: both
 * `TopBar` and `TitleCover` get it, and the remaining props go on to `Screen`.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { Animated } from 'react-native';
import { TopBar } from '@/ui/bars/TopBar';
import type { BarButton } from '@/ui/bars/TopBarButton';
import { TitleCover } from '@/ui/headers/useLargeTitle';
import { Screen } from '@/ui/layout/Screen';
import type { MenuItem } from '@/ui/sheets/BottomMenu';

interface Props extends Pick<ComponentProps<typeof Screen>, 'background' | 'edges'> {
  title?: string;
  buttons?: readonly BarButton[];
  /** Behind an overflow button. */
  menu?: readonly MenuItem[];
  children: ReactNode;
}

/** A pushed screen with its bar. */
export function PushedPage({ title, buttons, menu, children, ...screen }: Props) {
  // Kept in state so that it stays the same object through every render, which the bar and the
  // content rely on.
  const [titleCover] = useState(() => new Animated.Value(0));
  return (
    <Screen {...screen}>
      <TopBar title={title} titleCover={titleCover} buttons={buttons} menu={menu} />
      <TitleCover value={titleCover}>{children}</TitleCover>
    </Screen>
  );
}

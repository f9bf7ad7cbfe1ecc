import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useSyncExternalStore } from 'react';
import { StatusBar as NativeBar, Platform } from 'react-native';

interface Look {
  barStyle?: 'light-content' | 'dark-content';
  hidden?: boolean;
}

type Options = Pick<NativeStackNavigationOptions, 'statusBarStyle' | 'statusBarHidden'>;

const onIos = Platform.OS === 'ios';
const looks = new Set<Look>();
const watchers = new Set<() => void>();
let options: Options | undefined;

const currentLook = (): Look => Object.assign({}, ...looks);

/** For a popup, which leaves the bar as the page beneath it has it. */
export const currentBarStyle = () => currentLook().barStyle;

function update(): void {
  if (!onIos) return;
  const { barStyle, hidden = false } = currentLook();
  options = { statusBarStyle: barStyle === 'light-content' ? 'light' : 'dark', statusBarHidden: hidden };
  for (const tell of watchers) tell();
}

/** How the status bar looks while this is drawn. What comes later wins. */
export function StatusBar({ barStyle, hidden }: Look) {
  useEffect(() => {
    const look = { ...(barStyle && { barStyle }), ...(hidden && { hidden }) };
    looks.add(look);
    update();
    return () => {
      looks.delete(look);
      update();
    };
  }, [barStyle, hidden]);
  return onIos ? null : <NativeBar barStyle={barStyle} hidden={hidden} animated showHideTransition="fade" />;
}

function watch(tell: () => void): () => void {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

/** For the outermost stack: an iPhone asks that one's screens, and takes nothing from React Native's own `StatusBar`. */
export const useStatusBarOptions = (): Options | undefined => useSyncExternalStore(watch, () => options);

import * as SplashScreen from 'expo-splash-screen';

/** Keeps the system's start screen up until `hideSplash`. */
export const holdSplash = (): void => void SplashScreen.preventAutoHideAsync().catch(() => {});

export function hideSplash(): void {
  SplashScreen.setOptions({ fade: true });
  SplashScreen.hide();
}

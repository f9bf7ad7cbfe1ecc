import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { muteExpectedWarnings } from '@/app/expectedWarnings';
import { startUp } from '@/app/startUp';
import { fitWindowToFrame } from '@/platform/frame';
import { launch } from '@/platform/launch';
import { holdSplash } from '@/platform/splash';

launch(() => {
  fitWindowToFrame();
  if (__DEV__) muteExpectedWarnings();
  holdSplash();
  registerRootComponent(App);
  // What is saved is read while the system prepares the first view.
  void startUp();
});

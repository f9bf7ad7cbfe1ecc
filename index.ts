import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { fitWindowToFrame } from '@/platform/frame';
import { holdSplash } from '@/platform/splash';

fitWindowToFrame();
holdSplash();
registerRootComponent(App);

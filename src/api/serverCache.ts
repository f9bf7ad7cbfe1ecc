import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { onAppStateChange } from '@/platform/appState';
import { onConnectionChange } from '@/platform/network';
import { onSessionEnd } from './session';

focusManager.setEventListener((setFocused) => onAppStateChange((state) => setFocused(state === 'active')));
onlineManager.setEventListener(onConnectionChange);

/** Server data that is fetched again when the app or the connection comes back. Pass it to the hooks as their client. */
export const serverCache = new QueryClient();

onSessionEnd(() => serverCache.clear());

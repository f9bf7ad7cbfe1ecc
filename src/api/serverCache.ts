import { focusManager, QueryClient } from '@tanstack/react-query';
import { onAppStateChange } from '@/platform/appState';
import { onSessionEnd } from './session';

focusManager.setEventListener((setFocused) => onAppStateChange((state) => setFocused(state === 'active')));

/** What the gym's booking system has answered. Pass it to the hooks as their client. */
export const serverCache = new QueryClient();

onSessionEnd(() => serverCache.clear());

import { focusManager, QueryClient } from '@tanstack/react-query';
import { onAppStateChange } from '@/platform/appState';
import { onSessionEnd } from './session';

focusManager.setEventListener((setFocused) => onAppStateChange((state) => setFocused(state === 'active')));

/** What the booking system BRP has answered. No other service is kept here. Screens read it with `useBrpQuery`. */
export const serverCache = new QueryClient();

onSessionEnd(() => serverCache.clear());

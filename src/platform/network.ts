import { addNetworkStateListener } from 'expo-network';

const listeners = new Set<() => void>();
/** Not known at the start, which may be without one. */
let isConnected = false;

// Android says "connected" again whenever a connection changes in any way.
addNetworkStateListener((state) => {
  const isBack = !isConnected && state.isConnected !== false;
  isConnected = state.isConnected !== false;
  if (isBack) for (const listener of [...listeners]) listener();
});

/** Calls back when the phone is connected again. */
export function onReconnected(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

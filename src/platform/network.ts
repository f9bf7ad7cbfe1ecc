import { addNetworkStateListener } from 'expo-network';

export function onConnectionChange(listener: (connected: boolean) => void): () => void {
  const subscription = addNetworkStateListener(({ isConnected }) => listener(isConnected !== false));
  return () => subscription.remove();
}

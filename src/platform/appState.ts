import { AppState } from 'react-native';

export type AppActivity = 'active' | 'inactive' | 'background';

export function onAppStateChange(listener: (state: AppActivity) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) =>
    listener(state === 'active' || state === 'background' ? state : 'inactive'),
  );
  return () => subscription.remove();
}

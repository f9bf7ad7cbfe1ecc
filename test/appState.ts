import { AppState, type AppStateStatus } from 'react-native';

/** Tells all that follows it, as when the member leaves the app. */
export function reportState(state: AppStateStatus): void {
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
}

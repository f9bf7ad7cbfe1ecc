import * as Updates from 'expo-updates';

export type Deployment = 'staging' | 'production';

/** Names the downloaded update that is running; null for the code that came with the build. */
export const runningUpdateLabel = (): string | null =>
  Updates.isEmbeddedLaunch ? null : (Updates.updateId?.slice(0, 8) ?? null);

/** From now on only this deployment's updates are fetched or launched; those of the other are left unused. */
export function chooseDeployment(deployment: Deployment): void {
  if (Updates.isEnabled && !__DEV__) Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deployment });
}

/** Tells whether there was an update. It runs from the next start. */
export async function downloadUpdate(onProgress: (percent: number) => void): Promise<boolean> {
  if (!Updates.isEnabled || __DEV__) return false;
  const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
  if (!isAvailable && !isRollBackToEmbedded) return false;
  onProgress(0);
  const progress = Updates.addUpdatesStateChangeListener(({ context }) => {
    if (context.isDownloading) onProgress(Math.round(context.downloadProgress * 100));
  });
  const fetched = await Updates.fetchUpdateAsync().finally(() => progress.remove());
  return fetched.isNew || fetched.isRollBackToEmbedded;
}

export const restartApp = (): Promise<void> => Updates.reloadAsync();

/** Whether iOS lets the app show an alert, play a sound or set a badge. True when it does not tell. */
export async function hasPushPermission(): Promise<boolean> {
  try {
    const { getPermissionsAsync } = await import('expo-notifications');
    const { ios } = await getPermissionsAsync();
    return !ios || !!(ios.allowsAlert || ios.allowsSound || ios.allowsBadge);
  } catch {
    return true;
  }
}

export async function requestPushPermission(): Promise<void> {
  const { requestPermissionsAsync } = await import('expo-notifications');
  await requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } }).catch(() => {});
}

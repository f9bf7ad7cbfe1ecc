/** As soon as it is imported, the library shows each notification over the open app, with a sound. The app wants none. */
export async function pushLibrary(): Promise<typeof import('expo-notifications')> {
  const push = await import('expo-notifications');
  push.setNotificationHandler(null);
  return push;
}

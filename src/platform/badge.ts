/** Sets the number on the app's icon; 0 removes it. */
export async function setBadgeCount(count: number): Promise<void> {
  const { setBadgeCountAsync } = await import('expo-notifications');
  // Refused without the member's permission, and by launchers that have no badges.
  await setBadgeCountAsync(count).catch(() => {});
}

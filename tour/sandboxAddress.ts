/** Phones, which have no page to start from, need whole addresses. */
export const sandboxAddress = async (path: string) =>
  `${(await import('@/config/settings')).settings.sandboxUrl}${path}`;

import { isSafeLink, isWebAddress } from '@/lib/addresses';
import type * as Phone from './links';

export const openLink: typeof Phone.openLink = async (address, appSchemes) => {
  if (!isSafeLink(address, appSchemes)) return false;
  // With noopener the call returns null even on success, so true means only that the address
  // passed the check.
  window.open(address, '_blank', 'noopener,noreferrer');
  return true;
};

export const openInAppBrowser: typeof Phone.openInAppBrowser = async (address) =>
  isWebAddress(address) && openLink(address);

import { isLoopback } from '@/lib/addresses';

/** A release loads nothing over an open line. Where a service still names one, its pictures and films also come by https. */
export const mediaAddress = (address: string): string =>
  __DEV__ || isLoopback(address) ? address : address.replace(/^http:/i, 'https:');

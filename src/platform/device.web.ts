import Constants from 'expo-constants';
import type { DeviceInfo } from './device';

const GIB = 1024 ** 3;

/** The address chooses with `?os=`; the tab remembers the choice over reloads. */
function playedOs(): DeviceInfo['os'] {
  const os = new URLSearchParams(location.search).get('os') ?? sessionStorage.getItem('os');
  if (os) sessionStorage.setItem('os', os);
  return os === 'ios' ? 'ios' : 'android';
}

const [edition = ''] = location.hostname.split('.');
const { deviceMemory } = navigator as { deviceMemory?: number };

export const device: DeviceInfo = {
  bundleId: `com.${edition.replaceAll('-', '')}.example`,
  version: Constants.expoConfig?.version ?? '',
  buildNumber: String(Constants.expoConfig?.extra?.buildNumber ?? ''),
  os: playedOs(),
  totalMemory: deviceMemory ? deviceMemory * GIB : null,
  origin: location.origin,
};

import type { ExpoConfig } from 'expo/config';
import type { DeviceInfo } from './device';

const GIB = 1024 ** 3;

/** The address chooses with `?os=`; the tab remembers the choice over reloads. */
function playedOs(): DeviceInfo['os'] {
  const os = new URLSearchParams(location.search).get('os') ?? sessionStorage.getItem('os');
  if (os) sessionStorage.setItem('os', os);
  return os === 'ios' ? 'ios' : 'android';
}

// The bundler writes app.config.ts in here. expo-constants reads the same, but brings twenty modules with it.
const manifest: Partial<ExpoConfig> = JSON.parse(process.env.APP_MANIFEST ?? '{}');

const [edition = ''] = location.hostname.split('.');
const { deviceMemory } = navigator as { deviceMemory?: number };

export const device: DeviceInfo = {
  bundleId: `com.${edition.replaceAll('-', '')}.example`,
  version: manifest.version ?? '',
  buildNumber: String(manifest.extra?.buildNumber ?? ''),
  os: playedOs(),
  totalMemory: deviceMemory ? deviceMemory * GIB : null,
  origin: location.origin,
};

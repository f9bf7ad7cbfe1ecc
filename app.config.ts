import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { editionOf } from './src/config/brands';

const bundleIdentifier = process.env.BUNDLE_IDENTIFIER || 'com.pelno.example';
const buildNumber = process.env.BUILD_NUMBER || '1';

const edition = editionOf(bundleIdentifier);
if (!edition) throw new Error(`BUNDLE_IDENTIFIER "${bundleIdentifier}" belongs to no edition`);

const { UPDATES_URL, UPDATES_CERTIFICATE } = process.env;

/** The app checks by itself, against the deployment that is chosen in it. */
const updates: ExpoConfig['updates'] = {
  enabled: !!UPDATES_URL,
  url: UPDATES_URL,
  checkAutomatically: 'ON_ERROR_RECOVERY',
  requestHeaders: { 'expo-channel-name': 'production' },
  ...(UPDATES_CERTIFICATE && {
    codeSigningCertificate: UPDATES_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  }),
};

const config: ExpoConfig = {
  name: edition.name,
  slug: edition.id,
  scheme: edition.brand,
  version,
  icon: `./src/resources/${edition.id}/icon.png`,
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier, buildNumber },
  android: { package: bundleIdentifier, versionCode: Number(buildNumber) },
  runtimeVersion: { policy: 'nativeVersion' },
  updates,
  web: { output: 'single' },
  plugins: [
    'expo-localization',
    'expo-secure-store',
    'expo-notifications',
    [
      'expo-splash-screen',
      { image: `./src/resources/${edition.id}/icon.png`, imageWidth: 120, backgroundColor: '#FFFFFF' },
    ],
    'react-native-google-cast',
  ],
  // Without granular chunks, whatever two screens share would be fetched at start.
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: { buildNumber },
};

export default config;

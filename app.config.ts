import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { editionOf } from './src/config/brands';

const bundleIdentifier = process.env.BUNDLE_IDENTIFIER || 'com.pelno.example';
const buildNumber = process.env.BUILD_NUMBER || '1';

const edition = editionOf(bundleIdentifier);
if (!edition) throw new Error(`BUNDLE_IDENTIFIER "${bundleIdentifier}" belongs to no edition`);

const config: ExpoConfig = {
  name: edition.name,
  slug: edition.id,
  scheme: edition.brand,
  version,
  icon: `./src/resources/${edition.id}/icon.png`,
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier, buildNumber },
  android: { package: bundleIdentifier, versionCode: Number(buildNumber) },
  web: { output: 'single' },
  plugins: ['expo-localization', 'expo-secure-store'],
  experiments: { reactCompiler: true },
  extra: { buildNumber },
};

export default config;

import type { ExpoConfig } from 'expo/config';
import { withAppBuildGradle } from 'expo/config-plugins';

/** The build reads them from its environment, so that no password stands in the project. */
const RELEASE_KEY = `
        release {
            if (System.getenv('ANDROID_KEYSTORE')) {
                storeFile rootDir.parentFile.toPath().resolve(System.getenv('ANDROID_KEYSTORE')).toFile()
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD') ?: System.getenv('ANDROID_KEYSTORE_PASSWORD')
            }
        }`;

/** By default, a release is signed with the key of debug builds, which no store takes. */
export const withReleaseKey = (app: ExpoConfig): ExpoConfig =>
  withAppBuildGradle(app, (project) => {
    const gradle = project.modResults.contents;
    const signed = gradle.replace(/(buildTypes \{.*? release \{.*?signingConfig signingConfigs\.)debug/s, '$1release');
    if (signed === gradle) throw new Error('The project signs its release in a new way: see scripts/native/signing.ts');
    project.modResults.contents = signed.replace('signingConfigs {', (start) => start + RELEASE_KEY);
    return project;
  });

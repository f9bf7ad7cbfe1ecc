import { appendFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { withDangerousMod } from 'expo/config-plugins';

/** A release leaves out what no code names, and Cast looks for this constructor by the name in the manifest. */
const KEPT = `
-keep class com.reactnative.googlecast.GoogleCastOptionsProvider { <init>(); }
`;

export const withCastInReleases = (app: ExpoConfig): ExpoConfig =>
  withDangerousMod(app, [
    'android',
    (project) => {
      appendFileSync(join(project.modRequest.platformProjectRoot, 'app/proguard-rules.pro'), KEPT);
      return project;
    },
  ]);

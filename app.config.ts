import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, IOSConfig, withAndroidManifest, withXcodeProject } from 'expo/config-plugins';
import { withAccentColor } from './scripts/native/accentColor';
import { withLaterIntents, withoutRepeatedRequests } from './scripts/native/androidCode';
import { withCastInReleases } from './scripts/native/casting';
import { collectedData } from './scripts/native/collectedData';
import { withoutFacebookAtStart, withReturnFromFacebook } from './scripts/native/facebook';
import { permissionTexts } from './scripts/native/permissionTexts';
import { withReleaseKey } from './scripts/native/signing';
import { BREKKO, brandTest, editionOf, FENDRA, KELSTAD } from './src/config/editions';
import { languages } from './src/config/languages';

const bundleIdentifier = process.env.BUNDLE_IDENTIFIER || 'com.pelno.example';
const version = process.env.APP_VERSION || '1.0.0';
const buildNumber = process.env.BUILD_NUMBER || '1';

const edition = editionOf(bundleIdentifier);
if (!edition) throw new Error(`BUNDLE_IDENTIFIER "${bundleIdentifier}" belongs to no edition`);
const is = brandTest(bundleIdentifier);

/** Where members open the gym's door, by scanning its code while they stand before it. */
const opensDoors = is(FENDRA) || is(KELSTAD);
const picture = (name: string) => `./src/resources/${edition.id}/${name}.png`;

const { UPDATES_URL, UPDATES_CERTIFICATE } = process.env;
if (UPDATES_URL && !UPDATES_CERTIFICATE)
  throw new Error('UPDATES_URL needs UPDATES_CERTIFICATE, or the app would run whatever that address sends');

/** The app checks by itself, against the deployment that is chosen in it. */
const updates: ExpoConfig['updates'] = {
  enabled: !!UPDATES_URL,
  url: UPDATES_URL,
  checkAutomatically: 'ON_ERROR_RECOVERY',
  requestHeaders: { 'expo-channel-name': 'production' },
  ...(UPDATES_URL && {
    codeSigningCertificate: UPDATES_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  }),
};

const permission = (name: string) => `android.permission.${name}`;

/** Up to Android 9 the camera hands its photo over through the shared storage. Later ones need no such right. */
const withStorageForOldCameras = (app: ExpoConfig): ExpoConfig =>
  withAndroidManifest(app, (project) => {
    const { manifest } = project.modResults;
    const name = permission('WRITE_EXTERNAL_STORAGE');
    const others = manifest['uses-permission']?.filter(({ $ }) => $['android:name'] !== name) ?? [];
    const rights = { 'android:name': name, 'android:maxSdkVersion': '28', 'tools:replace': 'android:maxSdkVersion' };
    manifest['uses-permission'] = [...others, { $: rights }];
    return project;
  });

/** Without it, tablets and unfolded phones turn the app, whatever it asks for. */
const withPortraitOnTablets = (app: ExpoConfig): ExpoConfig =>
  withAndroidManifest(app, (project) => {
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(application, { property: [{ $: { 'android:name': name, 'android:value': 'true' } }] });
    return project;
  });

/** Not by the setting `locales`, which the app would carry with it. */
const withTranslatedPermissions = (app: ExpoConfig): ExpoConfig =>
  withXcodeProject(app, async (project) => {
    const locales = Object.fromEntries(languages.map((language) => [language, permissionTexts(texts, language)]));
    const { projectRoot } = project.modRequest;
    project.modResults = await IOSConfig.Locales.setLocalesAsync(
      { ...app, locales },
      { projectRoot, project: project.modResults },
    );
    return project;
  });

const { EXPO_PUBLIC_FACEBOOK_APP_ID: appID, FACEBOOK_CLIENT_TOKEN: clientToken } = process.env;
const facebookScheme = `fb${appID}`;
const texts = { name: edition.name, opensDoors, hasFacebook: !!appID };

/** Facebook is only a way to sign in: its library must neither start by itself nor track. */
const facebook: NonNullable<ExpoConfig['plugins']> = appID
  ? [
      [
        'react-native-fbsdk-next',
        {
          appID,
          clientToken,
          displayName: edition.name,
          scheme: facebookScheme,
          isAutoInitEnabled: false,
          autoLogAppEventsEnabled: false,
          advertiserIDCollectionEnabled: false,
        },
      ],
    ]
  : [];

const { SENTRY_ORG: organization, SENTRY_PROJECT: project, SENTRY_AUTH_TOKEN } = process.env;

/** Makes crash reports readable. The upload reads its token from the environment. */
const symbolUpload: NonNullable<ExpoConfig['plugins']> =
  organization && project && SENTRY_AUTH_TOKEN ? [['@sentry/react-native', { organization, project }]] : [];

const config: ExpoConfig = {
  name: edition.name,
  slug: edition.id,
  scheme: edition.brand,
  version,
  icon: picture('icon'),
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier,
    buildNumber,
    appleTeamId: process.env.APPLE_TEAM_ID,
    usesAppleSignIn: true,
    infoPlist: permissionTexts(texts, 'en'),
    // It encrypts only its connections, and with the system's own means.
    config: { usesNonExemptEncryption: false },
    privacyManifests: {
      NSPrivacyCollectedDataTypes: collectedData({
        opensDoors,
        paysByPhone: is(BREKKO),
        reports: !!process.env.EXPO_PUBLIC_SENTRY_DSN,
      }),
    },
  },
  android: {
    package: bundleIdentifier,
    versionCode: Number(buildNumber),
    // Opened in the middle of a backup, the app would crash. What it keeps comes from the services again.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: picture('icon-android') },
    // Names the push service's sender. Without it, the app gets no notifications.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    // Without a key, maps stay empty. Without this entry, opening one would end the app.
    config: { googleMaps: { apiKey: process.env.GOOGLE_MAPS_KEY || 'none' } },
    // Members are asked when they want to see where they are on a map, or to open a gym's door.
    permissions: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'].map(permission),
    // Asked for by the project's template and by libraries, for what this app doesn't do.
    blockedPermissions: [
      ...['SYSTEM_ALERT_WINDOW', 'READ_EXTERNAL_STORAGE', 'RECORD_AUDIO'].map(permission),
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  runtimeVersion: { policy: 'nativeVersion' },
  updates,
  web: { output: 'single' },
  plugins: [
    ['expo-localization', { supportedLocales: [...languages] }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-image-picker',
    ['expo-camera', { barcodeScannerEnabled: opensDoors }],
    ['expo-notifications', { defaultChannel: 'default', icon: picture('notification') }],
    [
      'expo-location',
      {
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    'expo-apple-authentication',
    ...facebook,
    ...symbolUpload,
    ['expo-splash-screen', { image: picture('icon'), imageWidth: 120, backgroundColor: '#FFFFFF' }],
    ['react-native-google-cast', { androidPlayServicesCastFrameworkVersion: '22.1.0', expandedController: true }],
    'expo-video',
    ['expo-audio', { enableBackgroundPlayback: true }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    'expo-calendar',
    ['@kingstinct/react-native-healthkit', { background: false }],
  ],
  // Without granular chunks, whatever two screens share would be fetched at start.
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: { buildNumber },
};

const withFacebook = (app: ExpoConfig) => {
  const quiet = withoutFacebookAtStart(app, !!appID);
  return appID ? withReturnFromFacebook(quiet, facebookScheme) : quiet;
};

const withAndroidTraits = (app: ExpoConfig) =>
  withLaterIntents(
    withoutRepeatedRequests(withAccentColor(withPortraitOnTablets(withStorageForOldCameras(app)), edition.id)),
  );

export default withFacebook(withCastInReleases(withReleaseKey(withTranslatedPermissions(withAndroidTraits(config)))));

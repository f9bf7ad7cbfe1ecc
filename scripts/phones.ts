/*
 * Runs the checks of both phone builds in an order set by what they share. Without arguments it
 * generates and examines the native projects of two sample releases, exports the release bundles,
 * compiles them to bytecode while the played bundles are built, and then tries the tasks on those.
 * With arguments it goes straight to the played bundles and tries only the tasks that match.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, globSync, readFileSync, rmSync } from 'node:fs';
import { setImmediate } from 'node:timers/promises';
import { editionOf } from '@/config/editions';
import { needed } from '@/config/releaseSettings';
import { generateProjects, NATIVE_FOLDERS, type PhoneSystem } from './native/generate';
import { BUNDLES, buildPlayed } from './phones/bundles';
import { checkBundles, tasksWith } from './phones/checkBundles';
import { ensureChromium } from './support/chromium';
import { fail, sideBySide, step, toolEnv } from './support/run';

// What can be proved of a phone build without a phone: the native projects come out right, the code compiles, and it
// draws every screen when the native side is played.
//
// npm run phones -- [part of a tour entry's name]...    opens only these

const FACEBOOK = { EXPO_PUBLIC_FACEBOOK_APP_ID: '5551', FACEBOOK_CLIENT_TOKEN: 'abc' };

/**
 * No value is the same in both, so one that the second round failed to replace makes the second
 * set of expectations fail. The order counts: the first is the one generated with Facebook and the
 * one that gets exported.
 */
const releases = [
  { BUNDLE_IDENTIFIER: 'com.pelno.example', APP_VERSION: '1.2.3', BUILD_NUMBER: '45', APPLE_TEAM_ID: 'PELNO12345' },
  { BUNDLE_IDENTIFIER: 'com.fendra.example', APP_VERSION: '6.7.8', BUILD_NUMBER: '90', APPLE_TEAM_ID: 'FENDRA6789' },
];

/** What each generated file must hold of the release. */
const expectations = ({
  BUNDLE_IDENTIFIER: id,
  APP_VERSION,
  BUILD_NUMBER,
  APPLE_TEAM_ID,
}: (typeof releases)[number]): Record<string, string[]> => {
  const { name = '', brand = '' } = editionOf(id) ?? {};
  return {
    'ios/*/Info.plist': [
      `<string>${name}</string>`,
      `<string>${APP_VERSION}</string>`,
      `<string>${BUILD_NUMBER}</string>`,
      `<string>${name} adds your steps to your diary.</string>`,
      'NSCameraUsageDescription',
      'NSPhotoLibraryUsageDescription',
      'NSPhotoLibraryAddUsageDescription',
      `<string>${name} records sound only`,
      'NSCalendarsFullAccessUsageDescription',
      'NSLocalNetworkUsageDescription',
      'NSLocationWhenInUseUsageDescription',
      'ITSAppUsesNonExemptEncryption',
      '<string>audio</string>',
    ],
    // Facebook hears of no start, and what asks for it by name finds Cast.
    'ios/Podfile': ["use_expo_modules!(exclude: ['react-native-fbsdk-next'"],
    'android/app/proguard-rules.pro': ['GoogleCastOptionsProvider { <init>(); }'],
    'android/build.gradle': ['castFrameworkVersion = "22'],
    'ios/*/Supporting/de.lproj/InfoPlist.strings': [`${name} trägt deine Schritte in dein Tagebuch ein.`],
    'ios/*/PrivacyInfo.xcprivacy': ['NSPrivacyCollectedDataTypeFitness'],
    'ios/*/*.entitlements': ['com.apple.developer.applesignin', 'aps-environment'],
    'ios/*.xcodeproj/project.pbxproj': [
      id,
      `DEVELOPMENT_TEAM = ${APPLE_TEAM_ID}`,
      'PrivacyInfo.xcprivacy in Resources',
    ],
    'android/app/build.gradle': [
      `applicationId '${id}'`,
      `versionName "${APP_VERSION}"`,
      `versionCode ${BUILD_NUMBER}`,
      'signingConfig signingConfigs.release',
    ],
    'android/app/src/main/AndroidManifest.xml': [
      'WRITE_CALENDAR',
      'ACCESS_FINE_LOCATION',
      'com.google.android.geo.API_KEY',
      'SYSTEM_ALERT_WINDOW" tools:node="remove"',
      'READ_EXTERNAL_STORAGE" tools:node="remove"',
      'RECORD_AUDIO" tools:node="remove"',
      'android:allowBackup="false"',
      'ALLOW_RESTRICTED_RESIZABILITY" android:value="true"',
      'WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28"',
      'default_notification_icon" android:resource="@drawable/notification_icon"',
      `android:scheme="${brand}"`,
      'RNGCExpandedControllerActivity',
    ],
    'android/app/src/main/java/**/MainApplication.kt': ['setOkHttpClientFactory'],
    'android/app/src/main/java/**/MainActivity.kt': ['addOnNewIntentListener'],
    'android/app/src/main/res/values/strings.xml': [`>${name}<`],
    'android/app/src/main/res/values/styles.xml': ['name="colorAccent">#'],
    'android/app/src/main/res/mipmap-anydpi-v26/ic_launcher.xml': ['ic_launcher_foreground'],
  };
};

/**
 * The matching files are searched as one. With `present`, it is enough that one of them holds a
 * text; without it, none may. A pattern that matches nothing fails either way, as an absence would
 * otherwise be proved by no file at all.
 */
function expectIn(pattern: string, texts: string[], present = true): void {
  const files = globSync(pattern);
  if (files.length === 0) fail(`Nothing matches ${pattern}.`);
  const content = Buffer.concat(files.map((file) => readFileSync(file)));
  // With `present` false, a text that is found gives `true !== false` and counts as wrong.
  const wrong = texts.filter((text) => content.includes(text) !== present);
  if (wrong.length > 0) fail(`${pattern} ${present ? 'lacks' : 'must not hold'}: ${wrong.join(', ')}`);
}

/** Each edition's own pictures, in both projects. */
const ICONS = [
  'ios/*/Images.xcassets/AppIcon.appiconset/*.png',
  'android/app/src/main/res/*/{ic_launcher*,notif*}.*p*',
];

/** One edition after the other in the same folders, where nothing of the first may stay. */
async function checkNativeProjects(): Promise<void> {
  // Has to stand before `remove` is registered for `exit`, which would otherwise delete folders
  // that this run did not make.
  if (NATIVE_FOLDERS.some(existsSync))
    fail('This check generates ios/ and android/, and removes them. Move yours away first.');
  // Stays registered for `exit` after the call at the end and so runs twice. `force` lets it pass
  // over folders that are already gone.
  const remove = () => {
    for (const folder of NATIVE_FOLDERS) rmSync(folder, { recursive: true, force: true });
  };
  // A signal would end the run without its 'exit', and the next would take the folders for somebody's.
  const end = () => process.exit(1);
  process.once('exit', remove).once('SIGINT', end).once('SIGTERM', end);
  const pictures = releases.map((release) => {
    // Facebook is in the first round only, so the second also proves that what it adds does not
    // stay behind in the shared folders.
    const hasFacebook = release === releases[0];
    generateProjects('all', { ...release, ...(hasFacebook && FACEBOOK) });
    for (const [pattern, texts] of Object.entries(expectations(release))) expectIn(pattern, texts);
    expectIn('ios/*/Info.plist', ['NSUserTrackingUsageDescription'], hasFacebook);
    // The other way round than its neighbours: the Podfile has to name this module when there is
    // no Facebook, and must not when there is.
    expectIn('ios/Podfile', ['expo-tracking-transparency'], !hasFacebook);
    // `fb` and the app id in `FACEBOOK`, so the two change together.
    expectIn('ios/*/AppDelegate.swift', ['url.scheme == "fb5551"'], hasFacebook);
    // Read right away, since the next round generates into the same folders. As base64 the
    // pictures are plain strings that can be compared.
    return globSync(ICONS).map((file) => readFileSync(file).toString('base64'));
  });
  const [first = [], second = []] = pictures;
  // An empty first list would make the comparison prove nothing. A single picture found in both is
  // enough to fail, wherever it lies.
  if (!first.length || first.some((picture) => second.includes(picture))) fail('Two editions have the same pictures.');
  // One that has come meanwhile is heard only in the next turn.
  await setImmediate();
  process.off('SIGINT', end).off('SIGTERM', end);
  remove();
}

/**
 * Exports twice: once with an empty API address, which has to be refused, and once with every
 * setting filled in. The second export leaves in `dist/phones` what the bytecode is made from.
 */
function checkRelease(): void {
  console.log('\nA release without its settings');
  const { status, stderr } = spawnSync(`expo export --output-dir dist/refused ${BUNDLES}`, {
    shell: true,
    encoding: 'utf8',
    env: toolEnv({ ...releases[0], EXPO_PUBLIC_API_URL: '' }),
  });
  // The status alone would also accept an export that broke for some other reason, so the message
  // has to name the setting.
  if (status === 0 || !stderr.includes('EXPO_PUBLIC_API_URL is missing'))
    fail(`It was not refused for that:\n${stderr}`);

  const clients = ['CLIENT_ID_IOS', 'CLIENT_SECRET_IOS', 'CLIENT_ID_ANDROID', 'CLIENT_SECRET_ANDROID'];
  const names = [...Object.keys(needed), ...clients].map((name) => `EXPO_PUBLIC_${name}`);
  // Each name gets the same address, `EXPO_PUBLIC_CLIENT_ID_IOS` as well as the rest, so the
  // search below shows that settings reach the bundles, but not which ones.
  const settings = Object.fromEntries(names.map((name) => [name, 'https://gym.example']));
  step('The iOS and Android bundles', `expo export --output-dir dist/phones ${BUNDLES}`, {
    ...releases[0],
    ...settings,
  });
  const bundles = 'dist/phones/_expo/static/js/*/*.js';
  expectIn(bundles, ['https://gym.example']);
  // Both systems' bundles are searched together, so neither may hold the demo account or the
  // sandbox's path.
  expectIn(bundles, ['demo@example.com', '/_sandbox/'], false);
}

/**
 * Every other platform falls back to the Linux compiler in the next line.
 */
const compilers: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };
const COMPILER = `node_modules/hermes-compiler/hermesc/${compilers[process.platform] ?? 'linux64-bin'}/hermesc`;

/** Without the optimiser, which takes three times as long and refuses nothing. */
const toBytecode = (system: PhoneSystem) =>
  `${COMPILER} -O0 -w -emit-binary -out dist/phones/${system}.hbc dist/phones/_expo/static/js/${system}/*.js`;

/**
 * The exports are done before this returns its promise, since the compilers read the files they
 * leave. Only the compiling is still under way when the caller goes on.
 */
function checkBuilds(): Promise<void> {
  checkRelease();
  return sideBySide({ 'Bytecode for iPhones': toBytecode('ios'), 'for Android phones': toBytecode('android') });
}

async function checkPhones(words: string[]): Promise<void> {
  // Comes first because a word that no task holds ends the run here, before anything is generated
  // or built.
  const chosen = tasksWith(words);
  ensureChromium();
  if (!words.length) await checkNativeProjects();
  // Not awaited yet: the two compilers are processes of their own and go on while `buildPlayed`
  // holds up this one. They are awaited before the tasks start.
  const compiled = words.length ? undefined : checkBuilds();
  buildPlayed();
  await compiled;
  await checkBundles(chosen);
}

void checkPhones(process.argv.slice(2));

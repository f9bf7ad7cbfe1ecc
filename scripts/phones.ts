import { existsSync, globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { checkBundles } from './phone/checkBundles';
import { fail, step } from './support/run';

// What can be proved of a phone build without a phone: the native projects come out right, the code compiles, and it
// draws every screen when the native side is played.
//
// npm run phones -- [part of a tour entry's name]...   opens only these

const NATIVE_FOLDERS = ['ios', 'android'];

/** What each generated file must hold, given the edition's identifier. */
const expectations = (bundleId: string): Record<string, string[]> => ({
  'ios/*/Info.plist': [
    'NSCameraUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSCalendarsFullAccessUsageDescription',
    'NSLocalNetworkUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    '<string>audio</string>',
  ],
  'ios/*/*.entitlements': ['com.apple.developer.applesignin', 'aps-environment'],
  'ios/*.xcodeproj/project.pbxproj': [bundleId],
  'android/app/build.gradle': [`applicationId '${bundleId}'`],
  'android/app/src/main/AndroidManifest.xml': [
    'WRITE_CALENDAR',
    'ACCESS_FINE_LOCATION',
    'com.google.android.geo.API_KEY',
    'SYSTEM_ALERT_WINDOW" tools:node="remove"',
    'READ_EXTERNAL_STORAGE" tools:node="remove"',
    'WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28"',
    `android:scheme="${bundleId.split('.')[1]}"`,
  ],
});

function expectIn(pattern: string, texts: string[], present = true): void {
  const files = globSync(pattern);
  if (files.length === 0) fail(`Nothing matches ${pattern}.`);
  const content = Buffer.concat(files.map((file) => readFileSync(file)));
  const wrong = texts.filter((text) => content.includes(text) !== present);
  if (wrong.length > 0) fail(`${pattern} ${present ? 'lacks' : 'must not hold'}: ${wrong.join(', ')}`);
}

function checkNativeProjects(bundleId: string): void {
  const manifest = readFileSync('package.json');
  const tidy = () => {
    for (const folder of NATIVE_FOLDERS) rmSync(folder, { recursive: true, force: true });
    // The generator adds scripts of its own.
    writeFileSync('package.json', manifest);
  };
  process.once('exit', tidy);
  step(`The native projects of ${bundleId}`, 'expo prebuild --no-install', { BUNDLE_IDENTIFIER: bundleId });
  for (const [pattern, texts] of Object.entries(expectations(bundleId))) expectIn(pattern, texts);
  tidy();
}

const BUNDLES = 'expo export --platform ios --platform android --output-dir';

function checkBuilds(): void {
  if (NATIVE_FOLDERS.some(existsSync))
    fail('This check generates ios/ and android/, and removes them. Move yours away first.');
  for (const bundleId of ['com.pelno.example', 'com.fendra.example']) checkNativeProjects(bundleId);

  step('The iOS and Android bundles', `${BUNDLES} dist/phones`);
  expectIn('dist/phones/_expo/static/js/*/*.hbc', ['demo@example.com', '/_sandbox/'], false);
}

const words = process.argv.slice(2);
if (!words.length) checkBuilds();
step('The same bundles, for played phones', `${BUNDLES} dist/played --no-bytecode --no-minify --source-maps`, {
  TOUR_ON_PHONES: '1',
});
void checkBundles('dist/played', words);

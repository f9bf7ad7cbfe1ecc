/*
 * Takes an edition and a phone system from the command line and ends either in a development run
 * through `expo run` or in a release built with Xcode or Gradle. Settings are loaded first, then
 * the bundle identifier is held against the chosen edition, and a release is also checked for what
 * it lacks. Nothing is generated until all of that has passed, and the build steps rely on the
 * generated project.
 */
import { existsSync, globSync } from 'node:fs';
import { basename, join } from 'node:path';
import { editionOf, editions, othersNamedIn } from '@/config/editions';
import { releaseFaults } from '@/config/releaseSettings';
import { generateProjects, type PhoneSystem } from './native/generate';
import { fail, loadSettings, step } from './support/run';

// npm run phone -- <edition> <ios|android> [--release] [what `expo run` takes]

const [id = '', system = '', ...flags] = process.argv.slice(2);

/** What a release needs besides what is compiled in. */
const SIGNING: Record<PhoneSystem, string[]> = {
  ios: ['APPLE_TEAM_ID'],
  android: ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS'],
};

/**
 * Both use paths relative to the current folder and expect the native project to be there, so they
 * run only after `generateProjects`.
 */
const build: Record<PhoneSystem, () => void> = {
  ios() {
    const [workspace = ''] = globSync('ios/*.xcworkspace');
    // The scheme has the workspace's name: `ios/Pelno.xcworkspace` gives the scheme `Pelno` and
    // the archive `dist/Pelno.xcarchive`.
    const scheme = basename(workspace, '.xcworkspace');
    const archive = `dist/${scheme}.xcarchive`;
    const target = '-configuration Release -destination generic/platform=iOS -allowProvisioningUpdates';
    step(
      'The release',
      `xcodebuild archive -workspace ${workspace} -scheme ${scheme} ${target} -archivePath ${archive}`,
    );
    step('Press "Distribute App" in Xcode', `open ${archive}`);
  },
  android() {
    step('The release', `${join('android', 'gradlew')} -p android bundleRelease`);
    console.log('\nUpload this to Google Play: android/app/build/outputs/bundle/release/app-release.aab');
  },
};

function phone() {
  const edition = editions.find((edition) => edition.id === id);
  if (!edition) fail(`Which edition? Choose from: ${editions.map((edition) => edition.id).join(', ')}.`);
  // From here on `system` is known to be one of the two, which lets it index `SIGNING` and
  // `build`.
  if (system !== 'ios' && system !== 'android') fail(`For which phones? As in: npm run phone -- ${id} android`);
  const isRelease = flags.includes('--release');

  loadSettings(id);
  // Must come before the identifier is read below. `||=` replaces an empty value too, so a brand
  // of `pelno` gives `com.pelno.example`. A release gets no such default.
  if (!isRelease) process.env.BUNDLE_IDENTIFIER ||= `com.${edition.brand}.example`;
  const { BUNDLE_IDENTIFIER } = process.env;
  // An absent identifier gets past this in a release and is reported with the other missing names.
  if (BUNDLE_IDENTIFIER && editionOf(BUNDLE_IDENTIFIER) !== edition)
    fail(`BUNDLE_IDENTIFIER is ${BUNDLE_IDENTIFIER}, which is not ${edition.name}'s. Give its own in .env.${id}.`);
  const others = othersNamedIn(BUNDLE_IDENTIFIER ?? '').map(({ name }) => name);
  if (others.length) fail(`BUNDLE_IDENTIFIER is ${BUNDLE_IDENTIFIER}, which also names ${others.join(' and ')}.`);
  if (isRelease) {
    const names = ['BUNDLE_IDENTIFIER', 'APP_VERSION', 'BUILD_NUMBER', ...SIGNING[system]];
    const missing = names.filter((name) => !process.env[name]).map((name) => `${name} is missing`);
    const { ANDROID_KEYSTORE } = process.env;
    // The build would look for it last.
    if (system === 'android' && ANDROID_KEYSTORE && !existsSync(ANDROID_KEYSTORE))
      missing.push(`ANDROID_KEYSTORE names ${ANDROID_KEYSTORE}, which is missing`);
    // With the brand in place of an absent identifier, `releaseFaults` still has a value to work
    // with. The absence itself is already in `missing`.
    const settings = { ...process.env, BUNDLE_IDENTIFIER: BUNDLE_IDENTIFIER || edition.brand };
    const faults = [...missing, ...releaseFaults(settings, system)];
    if (faults.length) fail(`${edition.name} can't be released yet. See docs/release.md.\n  ${faults.join('\n  ')}`);
  }

  generateProjects(system);
  // Stands after the generation, so other platforms still get the project in `ios/` before the run
  // fails.
  if (system === 'ios' && process.platform !== 'darwin')
    fail('The project is in ios/. Only a Mac with Xcode can build it.');
  if (isRelease) build[system]();
  else
    step(
      `${edition.name}, in development`,
      `expo run:${system} ${flags.map((flag) => JSON.stringify(flag)).join(' ')}`,
    );
}

phone();

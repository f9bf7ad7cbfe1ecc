import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

// What the native side of the installed packages offers, read from the packages themselves, so that an upgrade
// changes the phone too.

export type PhoneSystem = 'android' | 'ios';

/** A type as React Native's code generator writes it. */
export interface TypeNote {
  type: string;
  name?: string;
  elementType?: TypeNote;
  properties?: { name: string; optional: boolean; typeAnnotation: TypeNote }[];
  returnTypeAnnotation?: TypeNote;
  /** Around the type of an optional member. */
  typeAnnotation?: TypeNote;
}

export interface ModuleSpec {
  type: string;
  moduleName: string;
  excludedPlatforms?: string[];
  aliasMap: Record<string, TypeNote>;
  spec: { methods: { name: string; typeAnnotation: TypeNote }[] };
}

/** The members by name, each with the word that declares it, such as "Function" or "Constant". */
export type Members = Record<string, string>;

export interface ExpoModule {
  members: Members;
  classes: Record<string, Members>;
}

export interface Installed {
  system: PhoneSystem;
  specs: Record<string, ModuleSpec>;
  flags: Record<string, unknown>;
  expo: Record<string, ExpoModule>;
}

const packages = resolve('node_modules');
const find = (pattern: string) => globSync(pattern, { cwd: packages });
const read = (file: string) => readFileSync(join(packages, file), 'utf8');

/** React Native's modules, and those of the libraries that have specs. */
function readSpecs(system: PhoneSystem): Installed['specs'] {
  const codegen: {
    combineSchemasInFileList(paths: string[], system: string, exclude: null): { modules: Record<string, ModuleSpec> };
  } = createRequire(join(packages, 'react-native/'))('@react-native/codegen/lib/cli/combine/combine-js-to-schema.js');
  const folders = ['react-native/Libraries', 'react-native/src'];
  for (const manifest of find('{*,@*/*}/package.json')) {
    const { codegenConfig } = JSON.parse(read(manifest));
    if (codegenConfig?.jsSrcsDir) folders.push(join(manifest, '..', codegenConfig.jsSrcsDir));
  }
  const paths = folders.map((folder) => join(packages, folder));
  const specs = Object.values(codegen.combineSchemasInFileList(paths, system, null).modules);
  // What is written in C++ is in every build, whatever its spec says of platforms.
  const isOffered = ({ moduleName, excludedPlatforms = [] }: ModuleSpec) =>
    moduleName.endsWith('Cxx') || !excludedPlatforms.some((name) => name.toLowerCase() === system);
  const modules = specs.filter((spec) => spec.type === 'NativeModule' && isOffered(spec));
  return Object.fromEntries(modules.map((module) => [module.moduleName, module]));
}

/** React Native's own switches, as a phone has them. */
function readFlags(): Installed['flags'] {
  const defaults = read('react-native/ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h');
  const flags = [...defaults.matchAll(/(\w+)\(\) override \{\s*return ([\w.]+);/g)];
  return {
    ...Object.fromEntries(flags.map(([, name, value = '']) => [name, JSON.parse(value)])),
    // The entry points for apps switch these on.
    useNativeViewConfigsInBridgelessMode: true,
    useTurboModuleInterop: true,
  };
}

/** Expo's modules say in Kotlin and Swift what they offer: Name("…"), Function("…"), Class("…") and so on. */
function readExpoModule(source: string): (ExpoModule & { name?: string }) | undefined {
  let name = source.match(/@ExpoModule\("(\w+)"\)/)?.[1];
  const members: Members = {};
  const classes: ExpoModule['classes'] = {};
  const words = /^( *)(?:return )?(Name|Class|View|\w*Function|Constant|Property|Prop)\b(?:<.*>)?\(\s*("?)(\w+)/gm;
  let owner = { indent: -1, members };
  for (const [, indent = '', word = '', quote, value = ''] of source.matchAll(words)) {
    if (indent.length <= owner.indent) owner = { indent: -1, members };
    if (word === 'Name') name ??= quote ? value : source.match(new RegExp(`${value} = "(\\w+)"`))?.[1];
    else if (word === 'Class' || word === 'View') {
      classes[value] = {};
      owner = { indent: indent.length, members: classes[value] };
    } else owner.members[value] = word;
  }
  return { name, members, classes };
}

function readExpoModules(system: PhoneSystem): Installed['expo'] {
  const args = [join(packages, '.bin/expo-modules-autolinking'), 'resolve', '--platform', system, '--json'];
  const linked: { modules: { packageName: string }[] } = JSON.parse(
    execFileSync(process.execPath, args, { encoding: 'utf8' }),
  );
  const sources = system === 'ios' ? 'ios/**/*.swift' : 'android/src/main/**/*.kt';
  const files = linked.modules.flatMap(({ packageName }) => find(`${packageName}/${sources}`));
  const modules = files.map((file) => readExpoModule(read(file)));
  return Object.fromEntries(modules.flatMap((module) => (module?.name ? [[module.name, module]] : [])));
}

/** Reading takes some seconds, so the result waits in the temporary folder until the packages change. */
export function readInstalled(system: PhoneSystem): Installed {
  const version = createHash('sha1').update(readFileSync('package-lock.json')).update(readFileSync(__filename));
  const file = join(tmpdir(), `phone-${system}-${version.digest('hex')}.json`);
  if (!existsSync(file)) {
    const installed: Installed = {
      system,
      specs: readSpecs(system),
      flags: readFlags(),
      expo: readExpoModules(system),
    };
    // In one go, for another run may look for it at the same time.
    writeFileSync(`${file}.${process.pid}`, JSON.stringify(installed));
    renameSync(`${file}.${process.pid}`, file);
  }
  return JSON.parse(readFileSync(file, 'utf8'));
}

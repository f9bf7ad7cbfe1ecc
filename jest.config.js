/** Packages that ship as ES modules or as source, and so must be compiled for Jest. */
const compiled = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  '@sentry',

  '@reduxjs',
  'standard-navigation',
  'immer',
  'react-redux',
  'lucide',
  'marked',

  'd3-',
  'internmap',
];

function project(os, testMatch) {
  const preset = require(`jest-expo/${os}/jest-preset`);
  return {
    displayName: os,
    preset: `jest-expo/${os}`,
    testMatch,
    roots: ['<rootDir>/src', '<rootDir>/tour', '<rootDir>/sandbox', '<rootDir>/test'],
    testEnvironment: '<rootDir>/test/environment.js',
    resolver: 'react-native-reanimated/jest/resolver.js',
    setupFiles: ['react-native-gesture-handler/jestSetup'],
    setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
    moduleNameMapper: {
      '^@/(.*)$': '<rootDir>/src/$1',
      '^@(test|tour)/(.*)$': '<rootDir>/$1/$2',
      '^pdfjs-dist/': '<rootDir>/test/fileText.ts',
      // TypeScript is shown its types elsewhere.
      '^react-native-svg/src/(.*)$': '<rootDir>/node_modules/react-native-svg/src/$1',
    },
    transform: { '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
    transformIgnorePatterns: [
      `/node_modules/(?!${compiled.join('|')})`,
      '/node_modules/react-native-reanimated/plugin/',
      '/node_modules/@react-native/babel-preset/',
    ],
  };
}

// Rules and actions are the same on both phones, so only what draws runs twice.
module.exports = {
  projects: [project('ios', ['**/*.test.ts', '**/*.test.tsx']), project('android', ['**/*.test.tsx'])],
  testTimeout: 30_000,
  // A worker that has drawn the whole app holds gigabytes, and takes longer than the default half second to free them.
  workerGracefulExitTimeout: 5000,
};

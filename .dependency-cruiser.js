/** From the top down: a layer may import only from the layers after it. */
const layers = [
  'app',
  'features',
  'ui',
  'store',
  'navigation',
  'api',
  'i18n',
  'config',
  'resources',
  'platform',
  'lib',
];

const tests = '\\.test\\.tsx?$';
const rule = (name, from, to) => ({ name, severity: 'error', from, to });

module.exports = {
  forbidden: [
    // A host may draw a part that draws with the host's own components: import() waits until both have run.
    rule('no-cycles', {}, { circular: true, viaOnly: { dependencyTypesNot: ['dynamic-import'] } }),
    rule('no-unresolved-imports', {}, { couldNotResolve: true, path: '^(\\.|@/)' }),
    ...layers
      .slice(1)
      .map((layer, index) =>
        rule(
          `${layer}-imports-only-downwards`,
          { path: `^src/${layer}/`, pathNot: tests },
          { path: `^src/(${layers.slice(0, index + 1).join('|')})/` },
        ),
      ),
    rule('the-kit-knows-no-store', { path: '^src/ui/', pathNot: tests }, { path: '^src/(store|api)/' }),
    rule(
      'screens-are-reached-by-route',
      { path: '^src/features/([^/]+)/', pathNot: tests },
      { path: '^src/features/[^/]+/screens/', pathNot: '^src/features/$1/' },
    ),
    // Only an action tells the member how a booking has gone, or a hook or component for itself.
    rule(
      'bookings-are-made-in-the-store',
      { path: '^src/features/booking/', pathNot: [tests, '/(components|screens)/', '/use[A-Z]'] },
      { path: '^src/store/dialogs' },
    ),
    rule('the-sandbox-shares-only-types', { path: '^sandbox/' }, { path: '^src/' }),
    rule('the-app-ships-no-test-code', { path: '^src/', pathNot: tests }, { path: '^(sandbox|test|e2e)/' }),
    rule('the-tour-is-for-browsers', { path: '^src/', pathNot: [tests, '\\.web\\.tsx?$'] }, { path: '^tour/' }),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    // Type-only imports leave no trace at run time, so they may point anywhere.
    tsPreCompilationDeps: false,
    skipAnalysisNotInRules: true,
  },
};

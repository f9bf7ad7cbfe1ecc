const { TestEnvironment } = require('jest-environment-node');
const { require: requireTypeScript } = require('tsx/cjs/api');

const NETWORK = ['fetch', 'Headers', 'Request', 'Response', 'FormData', 'AbortController', 'URL', 'URLSearchParams'];

/**
 * Gives each test file a sandbox of its own, and the edition that its docblock names: `@edition marvo`.
 */
module.exports = class SandboxEnvironment extends TestEnvironment {
  customExportConditions = ['require', 'react-native'];

  constructor(config, context) {
    super(config, context);
    this.global.testEdition = context.docblockPragmas.edition ?? 'pelno';
    // A test sees only a copy of `process.env`, and the time zone is read from the real one.
    this.global.setProcessTimeZone = (zone) => {
      if (zone) process.env.TZ = zone;
      else delete process.env.TZ;
    };
    // The phone presets replace these with versions that never reach a network; setup.ts puts them back.
    this.global.nodeNetwork = Object.fromEntries(NETWORK.map((name) => [name, globalThis[name]]));
  }

  async setup() {
    await super.setup();
    globalThis.sandboxModule ??= requireTypeScript('../sandbox/server.ts', __filename);
    this.sandbox = await globalThis.sandboxModule.startSandbox();
    this.global.process.env.EXPO_PUBLIC_SANDBOX_URL = `http://127.0.0.1:${this.sandbox.port}`;
  }

  async teardown() {
    this.sandbox?.close();
    await super.teardown();
  }
};

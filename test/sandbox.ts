import { SandboxClient } from './SandboxClient';

/** This test file's own sandbox. It is reset before each test. */
export const sandbox = new SandboxClient(Number(process.env.EXPO_PUBLIC_SANDBOX_URL?.split(':').at(-1)));

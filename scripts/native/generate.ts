import { rmSync } from 'node:fs';
import { step } from '../support/run';

export type PhoneSystem = 'ios' | 'android';

export const NATIVE_FOLDERS: readonly PhoneSystem[] = ['ios', 'android'];

/** Makes the native projects anew, for an old one keeps the edition and the settings that it was made with. */
export function generateProjects(platform: PhoneSystem | 'all', env?: Record<string, string>): void {
  for (const folder of NATIVE_FOLDERS) {
    if (platform === 'all' || platform === folder) rmSync(folder, { recursive: true, force: true });
  }
  step('The native project', `expo prebuild --platform ${platform}`, env);
}

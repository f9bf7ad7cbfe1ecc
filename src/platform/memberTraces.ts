import { keyValueStore, type TextStore } from './keyValueStore';
import { eraseMemberFiles } from './memberFiles';
import { forgetPages } from './pageMemory';
import { reportError } from './reports';

/** The keys of the texts that tell of a member, or how those keys begin. */
const KEYS = [
  'EXERCISE_DATA',
  'DURATION_FOR_EXERCISE_WITH_ID_',
  'chainGraphqlCache',
  'avatarScene_',
  'doorCheckIn',
] as const;

/** For what the device remembers of a member outside the saved store. Hints that were seen may outlive a member. */
export const memberTexts: TextStore<`${(typeof KEYS)[number]}${string}`> = keyValueStore;

async function eraseTexts(starts: readonly string[]): Promise<void> {
  const keys = await keyValueStore.keys();
  const told = keys.filter((key) => starts.some((start) => key.startsWith(start)));
  await Promise.all(told.map(keyValueStore.remove));
}

/** For a sign-out: what an avatar was made of does not even wait for its own member. */
export const eraseAvatar = () => eraseTexts(['avatarScene_']).catch(() => {});

/** Removes what a member has left on the device outside the saved store, so that the next one does not meet it. */
export async function eraseMemberTraces(): Promise<void> {
  const steps = [() => eraseTexts(KEYS), eraseMemberFiles, forgetPages];
  await Promise.all(
    steps.map((step) => step().catch((error) => reportError("Could not erase a member's traces", error))),
  );
}

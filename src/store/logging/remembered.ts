import { keyValueStore } from '@/platform/keyValueStore';
import { memberTexts } from '@/platform/memberTraces';

// Small conveniences that are kept on the device. When the store fails, they are simply not remembered.

const IMAGE_INFO_SHOWN = 'IMAGE_NOTATION_INFO_SHOWN';
const FULLSCREEN_HINT_SHOWN = 'performWorkoutListScene.fullscreenPopupShown';
const durationKey = (activityId: number) => `DURATION_FOR_EXERCISE_WITH_ID_${activityId}` as const;

const read = async (key: string) => (await keyValueStore.get(key).catch(() => null)) ?? undefined;
const write = (key: string, text: string) => keyValueStore.set(key, text).catch(() => {});

/** The seconds that were last logged of an activity type, or 0. */
export const getDurationForExercise = async (activityId: number): Promise<number> =>
  Number.parseInt((await memberTexts.get(durationKey(activityId)).catch(() => null)) ?? '', 10) || 0;

export const saveDurationForExercise = (seconds: number, activityId: number) =>
  memberTexts.set(durationKey(activityId), String(seconds)).catch(() => {});

export const getImageNotationExplanationShown = async (callback: (shown: boolean) => void): Promise<void> =>
  callback((await read(IMAGE_INFO_SHOWN)) === 'true');

export const setImageNotationExplanationShown = () => write(IMAGE_INFO_SHOWN, 'true');

/** "true" once the player's hint about video mode has been dismissed. */
export const getFullScreenPopupShown = () => read(FULLSCREEN_HINT_SHOWN);

export const saveFullscreenPopupShown = () => write(FULLSCREEN_HINT_SHOWN, 'true');

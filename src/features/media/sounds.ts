import { brand } from '@/config/style';
import { reportError } from '@/platform/reports';
import { loadShortSound, type ShortSound } from '@/platform/shortSound';

/** Marks the end of a countdown. */
export const START_STOP = brand.sounds.start_stop;
/** Marks each of its last seconds. */
export const LAST_THREE = brand.sounds.last_three;

let prepared: { startStop: ShortSound; lastThree: ShortSound } | undefined;

/** No sound is worth an error on the screen: the workout goes on without it. */
async function quietly(work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (error) {
    reportError('failed to play sound', error);
  }
}

/** Prepares the two cues, so that they sound at once. Until it has run they are silent. */
export function initSoundUtils(): void {
  void quietly(() => {
    prepared ??= { startStop: loadShortSound(START_STOP), lastThree: loadShortSound(LAST_THREE) };
  });
}

export const playStartStop = (): void => void quietly(() => prepared?.startStop.play());

export const playLastThree = (): void => void quietly(() => prepared?.lastThree.play());

/** @public Plays any sound once, with a player of its own: for a screen whose sound is not one of the cues. */
export function playSound(asset: number | string): void {
  void quietly(() => {
    const sound = loadShortSound(asset);
    sound.releaseWhenDone();
    return sound.play();
  });
}

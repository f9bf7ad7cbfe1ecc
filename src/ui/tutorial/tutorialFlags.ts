import { config } from '@/config/config';
import { keyValueStore } from '@/platform/keyValueStore';

export type TutorialName = 'social' | 'mission' | 'challenges' | 'shop';

const flagOf = (name: TutorialName) => `staticTutorialShownFor${name}`;

/** Answers once, later. When the flag cannot be read there is no answer, and so no tutorial. */
export function shouldShowTutorial(name: TutorialName, callback: (show: boolean) => void): void {
  keyValueStore.get(flagOf(name)).then(
    (flag) => callback(flag !== 'true' && Boolean(config.showStaticTutorial)),
    () => {},
  );
}

/** A failed write only means that the tutorial is offered again. */
export function tutorialShown(name: TutorialName): void {
  keyValueStore.set(flagOf(name), 'true').catch(() => {});
}

import type * as Phone from './shortSound';

export const loadShortSound: typeof Phone.loadShortSound = (asset) => {
  // Fetched at the first cue, so that a start of the app does not wait for it.
  const audio = Object.assign(new Audio(), { preload: 'none', src: String(asset) });
  return {
    async play() {
      audio.currentTime = 0;
      // A browser allows no sound before the first tap on the page.
      if (navigator.userActivation?.hasBeenActive !== false) await audio.play();
    },
    releaseWhenDone: () => audio.addEventListener('ended', () => audio.removeAttribute('src')),
  };
};

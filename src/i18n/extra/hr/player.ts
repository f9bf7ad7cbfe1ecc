/*
 * Croatian labels for the video and audio controls.
 */
import type { player as english } from '../en/player';

/**
 * The top of the scale is fixed in the stars text, so 4 gives "4 od 5 zvjezdica".
 */
export const player: typeof english = {
  video: 'Videozapis',
  play_video: 'Pokreni videozapis',
  pause_video: 'Pauziraj videozapis',
  play_audio: 'Pokreni {{title}}',
  pause_audio: 'Pauziraj {{title}}',
  audio_position: 'Položaj u zapisu {{title}}',
  video_mode: 'Cijeli zaslon',
  show_list: 'Prikaži popis',
  stars: '{{stars}} od 5 zvjezdica',
};

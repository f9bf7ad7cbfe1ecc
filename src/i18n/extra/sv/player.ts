/*
 * Words the video, audio and rating controls in Swedish, under the keys the English texts
 * prescribe.
 */
import type { player as english } from '../en/player';

/**
 * In stars just the first number is a parameter: 4 gives "4 av 5 stjärnor", so the scale of 5 is
 * fixed in the text.
 */
export const player: typeof english = {
  video: 'Video',
  play_video: 'Spela video',
  pause_video: 'Pausa video',
  play_audio: 'Spela {{title}}',
  pause_audio: 'Pausa {{title}}',
  audio_position: 'Position i {{title}}',
  video_mode: 'Helskärmsläge',
  show_list: 'Visa listan',
  stars: '{{stars}} av 5 stjärnor',
};

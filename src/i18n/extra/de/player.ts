/*
 * German labels for the video and audio controls.
 */
import type { player as english } from '../en/player';

/**
 * The 5 in stars is fixed text: a rating of 4 reads "4 von 5 Sternen".
 */
export const player: typeof english = {
  video: 'Video',
  play_video: 'Video abspielen',
  pause_video: 'Video pausieren',
  play_audio: '{{title}} abspielen',
  pause_audio: '{{title}} pausieren',
  audio_position: 'Position in {{title}}',
  video_mode: 'Vollbildmodus',
  show_list: 'Liste anzeigen',
  stars: '{{stars}} von 5 Sternen',
};

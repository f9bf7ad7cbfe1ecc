/*
 * Finnish labels for the video and audio controls.
 */
import type { player as english } from '../en/player';

/**
 * The title follows a colon in audio_position, which avoids inflecting it. The 5 in stars is
 * fixed.
 */
export const player: typeof english = {
  video: 'Video',
  play_video: 'Toista video',
  pause_video: 'Keskeytä video',
  play_audio: 'Toista {{title}}',
  pause_audio: 'Keskeytä {{title}}',
  audio_position: 'Toistokohta: {{title}}',
  video_mode: 'Koko näytön tila',
  show_list: 'Näytä luettelo',
  stars: '{{stars}}/5 tähteä',
};

/*
 * Danish labels for video and audio controls. `{{title}}` stands inside the phrase "Sæt … på
 * pause", which Danish splits around its object.
 */
import type { player as english } from '../en/player';

export const player: typeof english = {
  video: 'Video',
  play_video: 'Afspil video',
  pause_video: 'Sæt video på pause',
  play_audio: 'Afspil {{title}}',
  pause_audio: 'Sæt {{title}} på pause',
  audio_position: 'Position i {{title}}',
  video_mode: 'Fuld skærm',
  show_list: 'Vis listen',
  stars: '{{stars}} af 5 stjerner',
};

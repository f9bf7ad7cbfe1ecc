/*
 * Norwegian labels for the video and audio controls.
 */
import type { player as english } from '../en/player';

/**
 * In pause_audio the title stands mid-sentence, as Norwegian splits the verb phrase around it.
 */
export const player: typeof english = {
  video: 'Video',
  play_video: 'Spill av video',
  pause_video: 'Sett video på pause',
  play_audio: 'Spill av {{title}}',
  pause_audio: 'Sett {{title}} på pause',
  audio_position: 'Posisjon i {{title}}',
  video_mode: 'Fullskjermmodus',
  show_list: 'Vis listen',
  stars: '{{stars}} av 5 stjerner',
};

/**
 * English labels for the media controls; audio labels carry a title, video labels do not.
 */
export const player = {
  video: 'Video',
  play_video: 'Play video',
  pause_video: 'Pause video',
  play_audio: 'Play {{title}}',
  pause_audio: 'Pause {{title}}',
  audio_position: 'Position in {{title}}',
  video_mode: 'Full-screen mode',
  show_list: 'Show the list',
  stars: '{{stars}} of 5 stars',
};

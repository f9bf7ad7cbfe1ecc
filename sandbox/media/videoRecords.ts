import type { VideoRecord } from '@/api/workouts/records';
import type { Move } from './moves';

/** A move's clip of two seconds, which loops, or "class": ten seconds of several moves, with music. */
export type Clip = Move | 'class';

export const videoFile = (clip: string) => `/media/video/${clip}.mp4`;
export const poster = (clip: string) => `/media/poster/${clip}.svg`;

export const audioFile = '/media/video/breathing.mp3';

/** A clip as each of the three hosts would offer it. */
export const videos = {
  bunny: (clip: Clip): VideoRecord => ({
    type: 'bunny',
    id: clip,
    playlist_url: videoFile(clip),
    thumbnail: poster(clip),
  }),
  vimeo: (clip: Clip): VideoRecord => ({ type: 'vimeo', id: clip, url: `/web/video/${clip}`, thumbnail: poster(clip) }),
  youtube: (clip: Clip) => ({ type: 'youtube', id: clip }) as const,
};

/** The video host's two broadcasts, which have no files. */
export const broadcasts = { running: 'on-air', coming: 'coming-up' } as const;

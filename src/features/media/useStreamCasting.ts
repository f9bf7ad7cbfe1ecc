import { useEffect } from 'react';
import type { VideoRecord } from '@/api/workouts/records';
import { isWebAddress } from '@/lib/addresses';
import { type CastMedia, startCastDiscovery, useCastMedia } from '@/platform/casting';

/** For a stream of the streaming host: searches for receivers and, if `enabled`, sends it to the one that connects. */
export function useStreamCasting(video: VideoRecord, enabled: boolean, metadata?: CastMedia['metadata']): void {
  const isStream = video.type === 'bunny';
  const contentUrl = video.playlist_url ?? '';

  useEffect(() => {
    if (isStream) startCastDiscovery();
  }, [isStream]);

  const casts = isStream && enabled && isWebAddress(contentUrl);
  useCastMedia(casts ? { contentUrl, contentType: 'video/mp4', metadata } : undefined);
}

import { useEffect, useState } from 'react';
import { path } from '@/api/encoding';
import { videoHost } from '@/api/media/videoHost';
import type { VideoRecord } from '@/api/workouts/records';
import { settings } from '@/config/settings';

const PICTURE_SIZE = 3;

// Every set of an exercise shows the same video, and none should ask again.
const hostPictures = new Map<string, Promise<string | undefined>>();

function pictureAtHost(id: string): Promise<string | undefined> {
  const picture =
    hostPictures.get(id) ??
    videoHost.pictures(id).then((answer) => {
      const link = answer?.data?.[0]?.sizes?.[PICTURE_SIZE]?.link;
      if (!link) hostPictures.delete(id);
      return link;
    });
  hostPictures.set(id, picture);
  return picture;
}

function knownThumbUrl({ type, id, thumbnail }: VideoRecord): string | undefined {
  if (type === 'youtube') return id ? `${settings.youtubePictureHost}/${path`vi/${id}/mqdefault.jpg`}` : undefined;
  return (type === 'bunny' || type === 'vimeo') && thumbnail ? thumbnail : undefined;
}

/** Calls back with the address of the video's thumbnail, at once or after a request, and never when it has none. */
export function getThumbUrl(video: VideoRecord, callback: (address: string) => void): void {
  const known = knownThumbUrl(video);
  if (known) callback(known);
  else if (video.type === 'vimeo' && video.id) void pictureAtHost(video.id).then((link) => link && callback(link));
}

/** The video's thumbnail, or nothing while it is not known. */
export function useThumbUrl(video: VideoRecord | null | undefined): string | undefined {
  const [found, setFound] = useState<{ id?: string; address: string }>();
  const known = video ? knownThumbUrl(video) : undefined;
  const id = !known && video?.type === 'vimeo' ? video.id : undefined;

  useEffect(() => {
    let wanted = true;
    if (id) getThumbUrl({ type: 'vimeo', id }, (address) => wanted && setFound({ id, address }));
    return () => {
      wanted = false;
    };
  }, [id]);

  return id && found?.id === id ? found.address : known;
}

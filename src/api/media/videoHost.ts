import { settings } from '@/config/settings';
import { parseJson } from '@/lib/records';
import { type Path, path } from '../encoding';
import { fetchText } from '../fetchText';
import { listOf, maybe, readShape, type Shape } from '../shape';

export interface HostedFile {
  link: string;
  width?: number;
  /** "hls" for the adaptive stream. */
  quality?: string;
}

export interface HostedVideo {
  error?: string;
  type?: string;
  files?: HostedFile[];
  embed?: { html?: string; badges?: { live?: { streaming?: boolean; archived?: boolean } } };
}

interface HostedPictures {
  data?: { sizes?: { link?: string }[] }[];
}

const videoShape: Shape<HostedVideo> = {
  files: maybe(listOf({ link: 'text' })),
  embed: maybe({ html: maybe('text') }),
};

/** Nothing when there is no answer to read. A refusal is an answer too: it has an `error`. */
async function ask<Answer>(at: Path, shape: Shape<Answer>): Promise<Answer | undefined> {
  try {
    const headers = { Authorization: `Bearer ${settings.vimeoToken}` };
    const { text } = await fetchText(settings.vimeoApiUrl + at, { headers });
    return readShape(parseJson(text), shape);
  } catch {
    return undefined;
  }
}

/** The video host's own API. It knows nothing of the member, so its requests stay outside the pipeline. */
export const videoHost = {
  video: (id: string) => ask<HostedVideo>(path`videos/${id}`, videoShape),
  pictures: (id: string) => ask<HostedPictures>(path`videos/${id}/pictures`, 'record'),
};

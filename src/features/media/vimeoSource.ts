import { encodeQuery } from '@/api/encoding';
import { type HostedFile, videoHost } from '@/api/media/videoHost';
import type { VideoRecord } from '@/api/workouts/records';
import { settings } from '@/config/settings';

const IDEAL_WIDTH = 1000;

/** `files` are tried in order, until one plays. */
export type VimeoSource = { files: string[] } | { uri: string } | { html: string };

/** The adaptive stream if there is one, and then the file whose width is nearest the ideal. */
export function chooseFiles(files: readonly HostedFile[]): string[] {
  const distance = (file: HostedFile) => Math.abs((file.width || Number.NaN) - IDEAL_WIDTH);
  const stream = files.findLast(({ quality }) => quality === 'hls');
  const nearest = files.reduce<HostedFile | undefined>(
    (best, file) => (!best || (file.quality !== 'hls' && distance(file) < distance(best)) ? file : best),
    undefined,
  );
  return [stream, nearest].flatMap((file) => (file ? [file.link] : []));
}

const broadcastPage = (query: Record<string, string>) => ({
  uri: `${settings.webUrl}/vimeo.php?${encodeQuery(query)}`,
});

/** How a video of the host is to be shown; nothing when the host could not be asked. */
export async function findVimeoSource({ id = '', url = '', live }: VideoRecord): Promise<VimeoSource | undefined> {
  if (live) return broadcastPage({ vimeo: id });
  if (url.includes('event')) return broadcastPage({ event: id });
  const answer = await videoHost.video(id);
  if (!answer) return undefined;
  if (answer.error) return { uri: url };
  if (answer.type !== 'live' && answer.files?.length) return { files: chooseFiles(answer.files) };
  return answer.embed?.html ? { html: answer.embed.html } : undefined;
}

/** The host's embed text, set to start by itself and, given a screen, enlarged to fill Android's zoomed-out web view. */
export function embedPage(html: string, screen?: { width: number; height: number }): string {
  const page = html.replace('?', '?autoplay=1&');
  if (!screen) return page;
  return page.replace(/\b(width|height)="\d+"/g, (_match, side: 'width' | 'height') => {
    const size = screen.width > screen.height ? screen[side] * 1.3 : screen.height * 1.2;
    return `${side}="${size}"`;
  });
}

/** The same for both ways to hold the phone, since another page would begin the video anew at each turn. */
export function turningPage(html: string, screen: { width: number; height: number }): string {
  const long = Math.max(screen.width, screen.height);
  const size = (width: number, height: number) => `{ iframe { width: ${width}px; height: ${height}px } }`;
  return `${embedPage(html, screen)}<style>
@media (orientation: portrait) ${size(long * 1.2, long * 1.2)}
@media (orientation: landscape) ${size(long * 1.3, Math.min(screen.width, screen.height) * 1.3)}
</style>`;
}

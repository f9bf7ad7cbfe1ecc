/*
 * Checks how a video's source, thumbnail and embed text are worked out, and how calls travel
 * between the app and the YouTube page. The first and third tables feed pure functions, while the
 * source and thumbnail tests go through a sandboxed host and also count the requests it received,
 * since sparing requests is part of the behaviour. The bridge test needs no page: it collects what
 * is posted and plays the page's side by hand.
 */
import { sandbox } from '@test/sandbox';
import { eventually } from '@test/store';
import { getThumbUrl } from './thumbnails';
import { chooseFiles, embedPage, findVimeoSource } from './vimeoSource';
import { createBridge } from './youtube/bridge';

const file = (width: number) => ({ link: String(width), width });
const hls = { link: 'hls', quality: 'hls' };

// Widths are judged by distance from 1000: 960 is 40 off and beats 640 and 1280. On a tie, 640 and
// 1360 both being 360 off, the earlier file stays.
test.each([
  [
    [file(640), hls, file(960), file(1280)],
    ['hls', '960'],
  ],
  [[file(640), file(1360)], ['640']],
  [
    [hls, file(1280)],
    ['hls', 'hls'],
  ],
])('of files %j, %j are tried', (files, tried) => expect(chooseFiles(files)).toEqual(tried));

// The last column counts requests: a live flag or an event address settles the source before the
// host is asked. The ampersand in the first id shows that the query is encoded.
test.each([
  [{ id: '7&x', live: true }, { uri: expect.stringMatching(/vimeo\.php\?vimeo=7%26x$/) }, 0],
  [{ id: 'squat', url: 'https://host.example/event/1' }, { uri: expect.stringMatching(/\?event=squat$/) }, 0],
  [{ id: 'squat' }, { files: [expect.stringMatching(/squat\.mp4$/)] }, 1],
  [{ id: 'on-air' }, { html: expect.stringContaining('<iframe') }, 1],
  [{ id: 'removed', url: 'https://host.example/1' }, { uri: 'https://host.example/1' }, 1],
])('the source of %j', async (video, source, requests) => {
  expect(await findVimeoSource(video)).toEqual(source);
  expect(await sandbox.requests('vimeo')).toHaveLength(requests);
});

test('a host that gives no answer gives no source', async () => {
  // The same id yields files in the table above, so only the dropped answer can explain the
  // missing source.
  await sandbox.rule({ path: 'vimeo', drop: true });
  expect(await findVimeoSource({ id: 'squat' })).toBeUndefined();
});

// An upright screen makes both sides 1.2 times its height, 800 to 960; a wide one scales each side
// by 1.3, 405 to 526.5.
test.each([
  [undefined, 'width="640" height="360"'],
  [{ width: 400, height: 800 }, 'width="960" height="960"'],
  [{ width: 800, height: 405 }, 'width="1040" height="526.5"'],
])('an embed on a screen of %j', (screen, size) => {
  expect(embedPage('<iframe src="a?b=1" width="640" height="360">', screen)).toBe(
    `<iframe src="a?autoplay=1&b=1" ${size}>`,
  );
});

test('thumbnails come from the record when they can, and else from the host, once', async () => {
  const found: string[] = [];
  // The first has no thumbnail and must not call back. The last two are asked for before any
  // answer is in, so they must share one pending request.
  const videos = [
    { type: 'bunny' },
    { type: 'vimeo', id: 'row', thumbnail: 'own.jpg' },
    { type: 'youtube', id: '../x' },
    { type: 'vimeo', id: 'row' },
    { type: 'vimeo', id: 'row' },
  ] as const;
  for (const video of videos) getThumbUrl(video, (address) => found.push(address.replace(/^http:\/\/[^/]+/, '')));

  const hosted = '/media/poster/row.svg';
  await eventually(() =>
    expect(found).toEqual(['own.jpg', '/services/youtube/vi/..%2Fx/mqdefault.jpg', hosted, hosted]),
  );
  expect(await sandbox.requests('pictures')).toHaveLength(1);
});

test('the bridge holds calls until the page is up, and refuses a name that it does not know', async () => {
  const posted: object[] = [];
  const bridge = createBridge((text) => posted.push(JSON.parse(text)));
  const receive = (message: object) => bridge.receive(JSON.stringify(message), {});
  // Ids count up from 1 in call order, which the hand-written answers below rely on.
  const [created, played] = [bridge.call('createPlayer', { videoId: 'a' }), bridge.call('playVideo')];
  expect(posted).toEqual([]);

  receive({ hello: true });
  receive({ id: 1, result: 'made' });
  receive({ id: 2, error: 'No player' });
  // A message with a name is a call from the page, so its id can't be mistaken for the app's own
  // call 1. A plain property lookup would find the inherited constructor even on an empty object.
  receive({ id: 1, name: 'constructor', args: [] });

  expect(posted).toMatchObject([{ name: 'createPlayer' }, { name: 'playVideo' }, { error: expect.any(String) }]);
  await expect(created).resolves.toBe('made');
  await expect(played).rejects.toThrow('No player');
});

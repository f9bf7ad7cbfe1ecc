/*
 * Real clips and tracks are played here, and the media elements themselves are asked whether they
 * run, since a button can say "Pause" while nothing moves. The tests cover hosted files, streams,
 * embeds in frames, audio and casting. They also cover what interrupts playback: leaving the app,
 * another tab, a picker, a second track, a lost connection or a sign-out. Hosts are made to fail
 * through sandbox rules or Playwright routes, set before the step that asks for the video. Clips
 * that could end too early are looped, so that a pause has only the tested cause.
 */
import { expect, type Locator } from '@playwright/test';
import { button, press, tab } from './support/controls';
import { test } from './support/fixtures';

/**
 * The chain gives false while the video is paused or not yet past 0.2 seconds, and after that the
 * width of its picture. A clip at 0.1 seconds gives false, a running one 640. Sound without a
 * picture gives 0, so it doesn't pass. Clips checked with this must be 640 wide.
 */
const isPlaying = (video: Locator) =>
  expect
    .poll(() =>
      video.evaluate((element: HTMLVideoElement) => !element.paused && element.currentTime > 0.2 && element.videoWidth),
    )
    .toBe(640);

test('a video of each host really plays, and an embed only in a sandboxed frame', async ({ app, page }) => {
  await app.open('media-players');
  const sample = (name: string) => page.getByRole('group', { name });

  await isPlaying(sample('Stream').locator('video'));
  await isPlaying(sample('Hosted file').locator('video'));

  await sample('Embedded player').scrollIntoViewIfNeeded();
  const embedded = sample('Embedded player').frameLocator('iframe').locator('video');
  await isPlaying(embedded);
  // At the clip's end the button says "Play" for a moment, and a tap then would not pause.
  await embedded.evaluate((element: HTMLVideoElement) => {
    element.loop = true;
  });
  await press(sample('Embedded player'), 'Pause video');
  await expect(button(sample('Embedded player'), 'Play video')).toBeVisible();
  await expect(embedded).toHaveJSProperty('paused', true);

  await sample('Embedded broadcast').scrollIntoViewIfNeeded();
  // The broadcast is two frames deep: the host's player sits in a frame inside the app's own.
  await isPlaying(sample('Embedded broadcast').frameLocator('iframe').frameLocator('iframe').locator('video'));
  // The attribute must be exactly this, so a further permission, such as the page's own origin,
  // would break the count. The locator doesn't look inside frames, so only the two outer ones are
  // found.
  await expect(page.locator('iframe[sandbox="allow-scripts"]')).toHaveCount(2);
});

test('an embedded player is quiet while the app is left, and goes on afterwards', async ({ app, page }) => {
  await app.open('media-players');
  const sample = page.getByRole('group', { name: 'Embedded player' });
  await sample.scrollIntoViewIfNeeded();
  const frame = sample.frameLocator('iframe');
  const video = frame.locator('video');
  await isPlaying(video);
  // Else it also pauses at the clip's end.
  await video.evaluate((element: HTMLVideoElement) => Object.assign(element, { loop: true }));
  for (const isLeft of [true, false]) {
    // Run on the frame's body, so that document means the player's and not the app's.
    await frame.locator('body').evaluate((_body, hidden) => {
      // Without configurable, the second round could not change the value from true to false and
      // would throw.
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, isLeft);
    // The same flag is the expected state: paused when left, playing again on return.
    await expect(video).toHaveJSProperty('paused', isLeft);
  }
});

test('on Android a recorded broadcast fills the screen both ways, and plays on as the phone is turned', async ({
  app,
  page,
  sandbox,
}) => {
  const embed = { html: '<iframe width="640" height="360"></iframe>' };
  await sandbox.rule({ path: 'vimeo/videos/class$', body: { type: 'live', embed } });
  await page.setViewportSize({ width: 400, height: 800 });
  await app.open('fullscreen-video');
  const video = page.frameLocator('iframe').locator('iframe');
  const size = () => video.evaluate((frame) => [frame.clientWidth, frame.clientHeight]);
  // Larger than the 400 x 800 screen both ways, as is the 1040 x 520 for 800 x 400 below.
  await expect.poll(size).toEqual([960, 960]);
  // The class marks this very element. A frame built anew after the turn would lack it, and the
  // broadcast would start over.
  await video.evaluate((frame) => frame.classList.add('seen'));
  await page.setViewportSize({ width: 800, height: 400 });
  await expect.poll(size).toEqual([1040, 520]);
  await expect(video).toHaveClass('seen');
});

test('an embedded player that was opened without a connection comes once there is one', async ({
  app,
  page,
  sandbox,
}) => {
  // The player's script is refused once and nothing is pressed afterwards, so the player has to
  // ask again by itself.
  await sandbox.rule({ path: 'iframe_api', status: 503 });
  await app.open('media-players');
  const sample = page.getByRole('group', { name: 'Embedded player' });
  await sample.scrollIntoViewIfNeeded();
  await isPlaying(sample.frameLocator('iframe').locator('video'));
});

test('a video whose host could not be asked comes with the connection', async ({ app, page, context }) => {
  const host = '**/vimeo/videos/class';
  await page.route(host, (route) => route.abort());
  // The wait begins before the app opens, or the failed request could be missed.
  await Promise.all([page.waitForEvent('requestfailed'), app.open('fullscreen-video')]);
  // Going offline and back is what makes the browser announce a connection. The host is released
  // in between, so that it can already answer when the announcement comes.
  await context.setOffline(true);
  await page.unroute(host);
  await context.setOffline(false);
  await isPlaying(page.locator('video'));
});

test('a stream that fails gives way to the file, and a video that fails says so', async ({ app, page, sandbox }) => {
  const link = (clip: string) => `http://pelno.localhost:${sandbox.port}/media/video/${clip}.mp4`;
  const answerWith = (...files: object[]) => sandbox.rule({ path: 'vimeo/videos/lunge$', body: { files } });
  await app.open('media-attachments');
  const play = button(page, 'Play video').first();
  const close = button(page, 'Close');

  // The stream is listed last and its link leads to a missing clip. What plays in the end has to
  // be the file.
  await answerWith({ link: link('lunge'), width: 640 }, { link: link('missing'), quality: 'hls' });
  await play.click();
  await isPlaying(page.locator('video[src$="lunge.mp4"]'));
  await close.click();

  await answerWith({ link: link('missing'), width: 640 });
  // There is no video before the press either, so the count of 0 below would pass at once. Waiting
  // for the missing clip's response makes it mean something.
  await Promise.all([page.waitForResponse(link('missing')), play.click()]);
  await expect(page.locator('video')).toHaveCount(0);
  await expect(page.getByText('Could not load')).toBeVisible();
  await close.click();
  await expect(close).toBeHidden();
});

test('on an iPhone a video plays in its place, and pauses while a tab or a picker lies over it', async ({
  app,
  page,
}) => {
  await app.open('workout-video', { os: 'ios' });
  const video = page.locator('video');
  await press(page, 'Play video');
  await isPlaying(video);
  // No Close button means that no viewer was opened over the page.
  await expect(button(page, 'Close')).toBeHidden();

  await tab(page, 'Social').click();
  await expect(video).toHaveJSProperty('paused', true);
  await tab(page, 'My training').click();
  // Paused by the app, so it resumes by itself. The same goes for the picker below.
  await expect(video).toHaveJSProperty('paused', false);
  await press(page, 'Plan workout');
  await expect(video).toHaveJSProperty('paused', true);
  await page.keyboard.press('Escape');
  await expect(video).toHaveJSProperty('paused', false);

  // Now the pause doesn't come from the app, and returning to the tab must not undo it.
  await video.evaluate((element: HTMLVideoElement) => element.pause());
  await tab(page, 'Social').click();
  await tab(page, 'My training').click();
  await expect(video).toBeVisible();
  await expect(video).toHaveJSProperty('paused', true);
});

test('one track plays at a time, can be moved in, and goes back to its start', async ({ app, page }) => {
  await app.open('media-attachments');
  const position = page.getByRole('slider', { name: 'Position in Evening calm' });
  await expect(position).toBeDisabled();

  await press(page, 'Play Cool-down breathing');
  await expect(page.getByText('00:00:15')).toBeVisible();
  await press(page, 'Play Evening calm');
  await expect(button(page, 'Play Cool-down breathing')).toBeVisible();

  await position.fill('12');
  await expect(button(page, 'Pause Evening calm')).toBeVisible();
  // From 12 the track runs to its end by itself, which takes longer than the usual wait allows
  // for.
  await expect(button(page, 'Play Evening calm')).toBeVisible({ timeout: 8000 });
  await expect(position).toHaveValue('0');

  await press(page, 'Your training week, Other PDF');
  await expect(page.getByText('training-week.pdf')).toBeVisible();
});

test("a track that can't be loaded says so; one that plays makes way for a video, and ends with the sign-out", async ({
  app,
  page,
  sandbox,
}) => {
  await page.addInitScript(() => {
    // The element is kept on the window so that its state can be read at the end, whether or not
    // it is in the document. A function rather than an arrow, because "this" has to be the
    // element, and the original is still called to make the sound.
    const { play } = HTMLAudioElement.prototype;
    HTMLAudioElement.prototype.play = function () {
      Object.assign(window, { track: this });
      return play.call(this);
    };
  });
  await app.open('workout', { os: 'ios' });
  const play = () => press(page, 'Play Cool-down breathing');
  await page.route('**/breathing.mp3', (route) => route.fulfill({ status: 404 }));
  await play();
  await expect(page.getByText('Could not load')).toBeVisible();
  // The route would answer 404 again, so it has to go before the second try.
  await page.unrouteAll();

  const pause = button(page, 'Pause Cool-down breathing');
  await play();
  await expect(pause).toBeVisible();
  await press(page, 'Play video');
  // The button is no longer "Pause", so the video has stopped the track.
  await expect(pause).toBeHidden();
  await play();
  await expect(pause).toBeVisible();

  // An expired token alone would be renewed. With the renewal refused too, the next request, set
  // off by the change of tab, ends the session.
  await sandbox.expireTokens();
  await sandbox.rule({ path: 'oauth/token', status: 400, body: { error: 'invalid_grant' } });
  await tab(page, 'Social').click();
  await app.answerAlert('You have been logged out');
  // Given as text, because the track exists only in the page.
  expect(await page.evaluate('track.paused')).toBe(true);
});

test('a stream is sent to a receiver once in a session', async ({ app, page }) => {
  // Listening starts before the app's own scripts, so no cast can be missed.
  await page.addInitScript('window.casts = []; addEventListener("cast", ({ detail }) => casts.push(detail))');
  await app.open('media-attachments');
  await press(page, 'Cast to a screen');
  await app.answerAlert('Cast to a screen', 'Living room TV');
  await expect(page.getByText(/Living room TV/)).toBeVisible();

  await press(page, 'Play video', 'Close');

  // The list must have exactly one entry, although the video was opened and closed with the
  // receiver connected.
  expect(await page.evaluate('casts')).toMatchObject([
    {
      contentUrl: expect.stringMatching(/class\.mp4$/),
      contentType: 'video/mp4',
      metadata: { title: 'Morning circuit' },
    },
  ]);
});

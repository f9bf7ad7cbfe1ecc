/*
 * Renders the video player in a store and a navigation container and checks rotation, the embedded
 * page's address and what happens under a sheet. The web view is mocked: the tests speak for the
 * page by passing JSON to onMessage, and read the app's commands from the injected scripts. The
 * order of messages matters, since the page says hello first and then answers call 1, which
 * creates the player. Only after that answer can a play command follow.
 */
import { NavigationContainer } from '@react-navigation/native';
import { phone } from '@test/device';
import { signedInStore } from '@test/store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { VideoRecord } from '@/api/workouts/records';
import { settings } from '@/config/settings';
import { Overlay } from '@/platform/Overlay';
import { PlayerState } from '../playback';
import { VideoPlayer } from './VideoPlayer';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockInject = jest.fn();

jest.mock('react-native-webview', () => {
  // Required inside the factory, which may not refer to the file's imports.
  const { createElement, useImperativeHandle } = require('react');
  return {
    WebView({ ref, ...props }: { ref: object }) {
      useImperativeHandle(ref, () => ({ injectJavaScript: mockInject }));
      return createElement('WebView', props);
    },
  };
});

async function show(video: VideoRecord) {
  const store = await signedInStore();
  // Both forms keep the player at the same place in the tree, so covering and uncovering it
  // doesn't remount it or lose its state.
  const page = (isCovered = false) => (
    <Provider store={store}>
      <NavigationContainer>
        <VideoPlayer video={video} fullScreen inPage sound autoPlay />
        {isCovered ? (
          <Overlay label="Sheet" onRequestClose={() => {}}>
            {null}
          </Overlay>
        ) : null}
      </NavigationContainer>
    </Provider>
  );
  await render(page());
  return { cover: () => screen.rerender(page(true)), uncover: () => screen.rerender(page()) };
}

test("a video in a page turns the app only in an iPhone's own full-screen player", async () => {
  await show({ type: 'bunny', playlist_url: 'https://example.com/a.m3u8' });
  const { props } = screen.getByLabelText('Video');
  expect(phone.canRotate).toBe(false);
  await act(() => props.onFullscreenEnter());
  // The same event is sent on both platforms, but FileVideo lets it turn the app on iOS alone.
  expect(phone.canRotate).toBe(Platform.OS === 'ios');
  await act(() => props.onFullscreenExit());
  expect(phone.canRotate).toBe(false);
});

test("the embedded player's page names the app, without which the service plays nothing", async () => {
  const { youtubeUrl } = settings;
  Object.assign(settings, { youtubeUrl: 'https://player.example' });
  await show({ type: 'youtube', id: 'squat' });
  // The address is read while rendering, so the setting can go back before the expectations; a
  // failed one then doesn't leave it changed for the next test.
  Object.assign(settings, { youtubeUrl });
  const { source } = screen.getByLabelText('Video').props;
  expect(source).toEqual({
    baseUrl: 'https://com.pelno.example',
    html: expect.stringContaining('src="https://player.example/iframe_api"'),
  });
});

test('an embedded player goes on once nothing covers it, unless the member had paused it', async () => {
  const { cover, uncover } = await show({ type: 'youtube', id: 'squat' });
  const say = (message: object) =>
    act(async () => screen.getByLabelText('Video').props.onMessage({ nativeEvent: { data: JSON.stringify(message) } }));
  const becomes = (state: number) => say({ id: 9, name: 'onStateChange', args: [state] });
  const toldAfterwards = async () => {
    await cover();
    // Clears what covering caused, such as the pause command, so that only the commands sent on
    // uncovering are returned.
    mockInject.mockClear();
    await uncover();
    return mockInject.mock.calls.join();
  };
  await say({ hello: true });
  // While it still loads, and has to wait for that.
  expect(await toldAfterwards()).not.toContain('playVideo');
  // Answers createPlayer, the first call, which lets the player count as made.
  await say({ id: 1, result: null });
  expect(await toldAfterwards()).toContain('playVideo');
  await becomes(PlayerState.playing);
  expect(await toldAfterwards()).toContain('playVideo');
  // The press is what matters here: a paused report alone changes the button but leaves the wish
  // to play on, and uncovering would start the video again.
  await fireEvent.press(screen.getByRole('button', { name: 'Pause video' }));
  await becomes(PlayerState.paused);
  expect(await toldAfterwards()).not.toContain('playVideo');
});

test('an embedded player that the system has dropped begins anew, but not behind a sheet', async () => {
  const { cover } = await show({ type: 'youtube', id: 'squat' });
  const embedded = () => screen.getByLabelText('Video', { includeHiddenElements: true });
  /** What the page, once it is up, is told to do. */
  const told = async () => {
    mockInject.mockClear();
    // A dropped page gets a new player with a bridge of its own, so its creating call has the id 1
    // again.
    for (const message of [{ hello: true }, { id: 1, result: null }])
      await act(async () => embedded().props.onMessage({ nativeEvent: { data: JSON.stringify(message) } }));
    return mockInject.mock.calls.join();
  };
  const drop = () => act(() => embedded().props.onContentProcessDidTerminate());
  expect(await told()).toContain('playVideo');
  await drop();
  expect(await told()).toContain('playVideo');
  await cover();
  await drop();
  // The player made behind the sheet gets autoPlay as false, so it sends no play command even once
  // it is ready.
  expect(await told()).not.toContain('playVideo');
});

import { NavigationContainer } from '@react-navigation/native';
import { phone } from '@test/device';
import { signedInStore } from '@test/store';
import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { VideoRecord } from '@/api/workouts/records';
import { settings } from '@/config/settings';
import { VideoPlayer } from './VideoPlayer';

const show = async (video: VideoRecord) =>
  render(
    <Provider store={await signedInStore()}>
      <NavigationContainer>
        <VideoPlayer video={video} fullScreen inPage sound />
      </NavigationContainer>
    </Provider>,
  );

test("a video in a page turns the app only in an iPhone's own full-screen player", async () => {
  await show({ type: 'bunny', playlist_url: 'https://example.com/a.m3u8' });
  const { props } = screen.getByLabelText('Video');
  expect(phone.canRotate).toBe(false);
  await act(() => props.onFullscreenEnter());
  expect(phone.canRotate).toBe(Platform.OS === 'ios');
  await act(() => props.onFullscreenExit());
  expect(phone.canRotate).toBe(false);
});

test("the embedded player's page names the app, without which the service plays nothing", async () => {
  const { youtubeUrl } = settings;
  Object.assign(settings, { youtubeUrl: 'https://player.example' });
  await show({ type: 'youtube', id: 'squat' });
  Object.assign(settings, { youtubeUrl });
  const { source } = screen.getByLabelText('Video').props;
  expect(source).toEqual({
    baseUrl: 'https://com.pelno.example',
    html: expect.stringContaining('src="https://player.example/iframe_api"'),
  });
});

test('an embedded player that the system has dropped behind another app is drawn anew', async () => {
  await show({ type: 'youtube', id: 'squat' });
  const dropped = screen.getByLabelText('Video');
  await act(() => dropped.props.onContentProcessDidTerminate());
  expect(screen.getByLabelText('Video')).not.toBe(dropped);
});

/*
 * Plays the server's side of the older socket on a fake `WebSocket`, whose handlers the tests call
 * by hand, to check how often it pings and how it closes.
 */
import { openOlderSocket } from './olderSocket';

function playSocket() {
  const socket = { send: jest.fn(), close: jest.fn(), onopen() {}, onmessage(_event: { data: string }) {} };
  jest.spyOn(globalThis, 'WebSocket').mockImplementation(() => socket as unknown as WebSocket);
  return socket;
}

// Intervals are held between 5000 ms and the longest timer. So 1 becomes 5000 and gives 60,000 /
// 5000 = 12 pings, and "soon", not being a number, leaves the opening pace of 5000. At 25,000 they
// fall at 25 and 50 seconds, and 1e12 is cut to some 24 days.
test.each([
  [1, 12],
  ['soon', 12],
  [25_000, 2],
  [1e12, 0],
])('a line that asks for a ping every %s ms gets %d in a minute', (pingInterval, pings) => {
  jest.useFakeTimers();
  const socket = playSocket();
  const close = openOlderSocket('token', { onEvent() {} });
  socket.onopen();
  socket.onmessage({ data: `0${JSON.stringify({ pingInterval })}` });
  jest.advanceTimersByTime(60_000);
  expect(socket.send).toHaveBeenCalledTimes(pings);
  close();
  jest.useRealTimers();
});

test('a line that is closed while it opens is closed once it is open, as Android only can', () => {
  const socket = playSocket();
  openOlderSocket('token', { onEvent() {} })();
  // Closing early has already called `close` once. Forgetting that call leaves only the one made
  // on opening to be counted.
  socket.close.mockClear();
  socket.onopen();
  expect(socket.close).toHaveBeenCalled();
});

import { openOlderSocket } from './olderSocket';

test.each([
  [1, 12],
  ['soon', 12],
  [25_000, 2],
  [1e12, 0],
])('a line that asks for a ping every %s ms gets %d in a minute', (pingInterval, pings) => {
  jest.useFakeTimers();
  const socket = { send: jest.fn(), close() {}, onopen() {}, onmessage(_event: { data: string }) {} };
  jest.spyOn(globalThis, 'WebSocket').mockImplementation(() => socket as unknown as WebSocket);
  const close = openOlderSocket('token', { onEvent() {} });
  socket.onopen();
  socket.onmessage({ data: `0${JSON.stringify({ pingInterval })}` });
  jest.advanceTimersByTime(60_000);
  expect(socket.send).toHaveBeenCalledTimes(pings);
  close();
  jest.useRealTimers();
});

import { settings } from '@/config/settings';
import { clamp, numberOf } from '@/lib/numbers';
import { isRecord, parseJson } from '@/lib/records';
import { assertSecure } from '../apiConfig';
import { encodeQuery } from '../encoding';
import { type OlderEvent, readOlderEvent } from './olderEvents';

const PING = '2';
const PING_MS = 5000;
/** After a longer one, a timer does not wait at all. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

interface Listener {
  onEvent: (event: OlderEvent) => void;
  /** While this holds, whatever comes is passed over. */
  isDeaf?: () => boolean;
  /** How often it connects again, at once, when the line breaks. */
  retries?: number;
}

/** A frame is a type in digits, and then JSON or nothing. */
const readFrame = (frame: string): unknown => parseJson(frame.slice(Math.max(frame.search(/[[{]/), 0)));

/** Opens the platform's older line, which speaks Socket.IO. Returns how to close it. */
export function openOlderSocket(token: string, { onEvent, isDeaf, retries = 0 }: Listener): () => void {
  const query = encodeQuery({ EIO: 3, transport: 'websocket', authentication: token });
  const address = `${settings.zezoSocketUrl}/socket.io/?${query}`;
  assertSecure(address);
  let close = () => {};

  const connect = (triesLeft: number) => {
    const socket = new WebSocket(address);
    let pings: ReturnType<typeof setInterval> | undefined;
    const pingEvery = (ms: number) => {
      clearInterval(pings);
      pings = setInterval(() => socket.send(PING), clamp(ms, PING_MS, LONGEST_TIMER_MS));
    };
    let isWanted = true;
    close = () => {
      isWanted = false;
      socket.close();
    };
    // Android closes no line that is still opening.
    socket.onopen = () => (isWanted ? pingEvery(PING_MS) : socket.close());
    socket.onmessage = ({ data }) => {
      const content = isWanted && !isDeaf?.() && readFrame(String(data));
      const event = Array.isArray(content) && readOlderEvent(String(content[0]), content[1]);
      if (event) onEvent(event);
      else if (isRecord(content) && numberOf(content.pingInterval)) pingEvery(Number(content.pingInterval));
    };
    socket.onclose = () => {
      clearInterval(pings);
      if (isWanted && triesLeft > 0) connect(triesLeft - 1);
    };
  };
  connect(retries);
  return () => close();
}

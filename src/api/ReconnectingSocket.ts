import ReconnectingSocket from 'partysocket/ws';

// The library hands on a message as one of these after `onmessage`, and React Native has none.
if (!('MessageEvent' in globalThis)) Object.assign(globalThis, { MessageEvent: Event });

/** A websocket that connects again by itself when it breaks. */
export { ReconnectingSocket };

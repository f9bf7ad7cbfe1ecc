// This runs inside the page, as it stands. The messages are described in bridge.ts.
const script = `
const post = (message) => {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
};
let lastId = 0;
const tell = (name, argument) => post({ id: ++lastId, name, args: [argument] });

const apiLoaded = new Promise((resolve) => { window.onYouTubeIframeAPIReady = resolve; });
const defaults = { enablejsapi: 1, autoplay: 0, rel: 0, controls: 0, playsinline: 1, modestbranding: 1, showinfo: 0 };
let ready, duration = 0, state = -1, goesOn = false;

function onStateChange({ target, data }) {
  state = data;
  if (state === 1 && !duration) {
    duration = target.getDuration();
    tell('onDurationReady', duration);
  }
  tell('onStateChange', state);
}

const pass = (name) => ({ data }) => tell(name, { data });

const functions = {
  async createPlayer(options) {
    const playerVars = { ...defaults, ...options.playerVars };
    ready = apiLoaded.then(() => new Promise((resolve) => {
      const events = {
        onReady(event) {
          pass('onReady')(event);
          resolve(event.target);
        },
        onStateChange,
        onError: pass('onError'),
        onPlaybackRateChange: pass('onPlaybackRateChange'),
        onPlaybackQualityChange: pass('onPlaybackQualityChange'),
      };
      new YT.Player('player', { width: '100%', height: '100%', ...options, playerVars, events });
    }));
    const player = await ready;
    setInterval(() => state === 1 && tell('onPlaying', player.getCurrentTime()), 500);
    if (playerVars.autoplay) player.playVideo();
  },
  playVideo: async () => void (await ready).playVideo(),
  pauseVideo: async () => void (await ready).pauseVideo(),
  seekTo: async (seconds) => void (await ready).seekTo(seconds, true),
};

// An Android phone would play on behind other apps, and the app can't reach the page there.
document.addEventListener('visibilitychange', () => {
  // It plays, or is about to.
  if (document.hidden) goesOn = state === 1 || state === 3;
  if (goesOn) functions[document.hidden ? 'pauseVideo' : 'playVideo']();
});

addEventListener('message', async ({ source, data }) => {
  // The embedded player's own frame sends messages too.
  if (source && source !== parent) return;
  const { id, name, args } = JSON.parse(data);
  if (!name) return;
  try {
    post({ id, result: await functions[name](...args) });
  } catch (error) {
    post({ id, error: String(error) });
  }
});
post({ hello: true });
`;

/** Of the service's own script: without a connection, it comes once there is one. */
const fetchAgain = `setTimeout(() => {
  const again = document.createElement('script');
  document.body.append(Object.assign(again, { src: this.src, onerror: this.onerror }));
}, 3000)`;

/** The same page for every video: which one to play comes over the bridge. */
export const playerPage = (serviceUrl: string) => `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <style>body { display: flex; align-items: center; justify-content: center; width: 100vw; height: 100vh; margin: 0; overflow: hidden; background: #000 }</style>
  </head>
  <body>
    <div id="player"></div>
    <script>${script}</script>
    <script async src="${serviceUrl}/iframe_api" onerror="${fetchAgain}"></script>
  </body>
</html>`;

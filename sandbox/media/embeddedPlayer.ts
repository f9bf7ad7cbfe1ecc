/** Stands in for the video service's iframe programming interface, with a plain video element for a player. */
export const iframeApi = (origin: string) => `
window.YT = {
  Player: class {
    constructor(elementId, { videoId, width, height, events }) {
      const video = Object.assign(document.createElement('video'), { playsInline: true });
      Object.assign(video.style, { width, height });
      const tell = (name, data) => events[name]?.({ target: this, data });
      video.onloadedmetadata = () => tell('onReady');
      video.onerror = () => tell('onError', 100);
      video.onended = () => tell('onStateChange', 0);
      video.onplaying = () => tell('onStateChange', 1);
      video.onpause = () => video.ended || tell('onStateChange', 2);
      video.src = ${JSON.stringify(origin)} + '/media/video/' + encodeURIComponent(videoId) + '.mp4';
      document.getElementById(elementId).replaceWith(video);
      this.video = video;
    }
    playVideo() { this.video.play().catch(() => {}); }
    pauseVideo() { this.video.pause(); }
    seekTo(seconds) { this.video.currentTime = seconds; }
    getDuration() { return this.video.duration; }
    getCurrentTime() { return this.video.currentTime; }
  },
};
window.onYouTubeIframeAPIReady?.();
`;

/*
 * Shows the webcam's picture in a browser and looks for a QR code in it five times a second. Where
 * the browser lists no video input, a form takes the code by hand, and both ways end in `onCode`.
 * One effect does the camera's work on mount and keeps the stream and the timer in its own
 * variables, where its cleanup can reach them.
 */
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import type * as Phone from './Scanner';

const READ_EVERY_MS = 200;

async function hasWebcam(): Promise<boolean> {
  // Browsers leave `mediaDevices` out on a page without a secure context. The empty list then
  // leads to the field.
  const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
  return devices.some(({ kind }) => kind === 'videoinput');
}

/** Reads the webcam. Where there is none, the code is typed. */
export const Scanner: typeof Phone.Scanner = ({ onCode, onRefused, fontFamily, children }) => {
  const video = useRef<HTMLVideoElement>(null);
  const [source, setSource] = useState<'webcam' | 'field'>();
  // The effect runs on mount alone, so these let it call the handlers of the latest render without
  // opening the camera anew.
  const read = useEffectEvent(onCode);
  const refuse = useEffectEvent(onRefused);

  useEffect(() => {
    let isOpen = true;
    let stream: MediaStream | undefined;
    let timer: number | undefined;

    const watch = async () => {
      // Comes before `getUserMedia`, which rejects where there is no camera and would so end in
      // `onRefused` instead of the field.
      if (!(await hasWebcam())) return setSource('field');
      const { default: readQrCode } = await import('jsqr');
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      const picture = video.current;
      // The view may have closed while the browser asked for the camera. The cleanup then ran
      // before there was a stream, so the stream is stopped here.
      if (!isOpen || !picture) return stop();
      picture.srcObject = stream;
      await picture.play();
      setSource('webcam');
      const frame = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
      timer = window.setInterval(() => {
        const { videoWidth: width, videoHeight: height } = picture;
        // The width is 0 until the video knows its size, and `getImageData` throws for an empty
        // area.
        if (!frame || !width) return;
        // The canvas takes the video's own size, so the pixels match the numbers given to the
        // decoder: 640 by 480 makes 1,228,800 bytes, four for each pixel.
        Object.assign(frame.canvas, { width, height });
        frame.drawImage(picture, 0, 0);
        const found = readQrCode(frame.getImageData(0, 0, width, height).data, width, height);
        if (found?.data) read(found.data);
      }, READ_EVERY_MS);
    };
    const stop = () => {
      window.clearInterval(timer);
      for (const track of stream?.getTracks() ?? []) track.stop();
    };

    // A refusal by the member, a failed import and a picture that won't play all end here.
    watch().catch(() => isOpen && refuse());
    return () => {
      isOpen = false;
      stop();
    };
  }, []);

  // The video is drawn even while `source` is undefined, since `watch` needs the element to attach
  // the stream.
  if (source !== 'field') {
    return (
      <>
        <video ref={video} muted playsInline style={css.video} />
        {source ? <div style={css.middle}>{children}</div> : null}
      </>
    );
  }
  return (
    <form
      style={{ ...css.form, fontFamily }}
      onSubmit={(event) => {
        event.preventDefault();
        const code = String(new FormData(event.currentTarget).get('code')).trim();
        if (code) onCode(code);
      }}
    >
      <label style={css.label}>
        {LABEL}
        <input name="code" autoComplete="off" style={css.input} />
      </label>
      <button type="submit" style={css.button}>
        {SEND}
      </button>
    </form>
  );
};

// A phone has a camera, so these are only for trying the app without one.
const LABEL = 'Door code';
const SEND = 'Scan';

const css = {
  video: { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' },
  middle: { position: 'absolute', inset: 0, display: 'grid', placeItems: 'center' },
  form: {
    position: 'absolute',
    inset: 0,
    display: 'flex',
    flexDirection: 'column',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    fontSize: 16,
  },
  label: { display: 'flex', flexDirection: 'column', gap: 8, color: 'white' },
  input: { height: 48, padding: '0 12px', border: 0, borderRadius: 8, font: 'inherit' },
  button: { height: 48, border: 0, borderRadius: 8, background: 'white', font: 'inherit', fontWeight: 600 },
} satisfies Record<string, CSSProperties>;

/*
 * Builds a self-contained HTML page that draws a PDF handed to it in messages. The script reports
 * how many base64 pieces it holds and adds each new one; an empty message joins them and opens the
 * document. Each page gets a sheet, which the observer fills when it comes near and empties when
 * it leaves, aborting work through the sheet's own controller. Once zooming and scrolling have
 * rested for 200 ms, the visible part is drawn again in more detail. A page 600 points wide, shown
 * 300 CSS pixels wide at a pixel ratio of 2, is first drawn at scale 1.
 */
import library from 'pdfjs-dist/legacy/build/pdf.min.mjs';
import worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs';
import jbig2 from 'pdfjs-dist/wasm/jbig2.wasm';
import openjpeg from 'pdfjs-dist/wasm/openjpeg.wasm';

// This runs inside the page, as it stands. PdfPages.tsx holds the app's half, and says what the messages mean.
const script = `
// The library reads a page's text so, which web views can only since Chrome 124. Android 7 stays at 119.
if (!ReadableStream.prototype[Symbol.asyncIterator]) ReadableStream.prototype[Symbol.asyncIterator] = async function* () {
  const reader = this.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) yield part.value;
};

const tell = (name, value) => {
  const text = JSON.stringify({ name, value });
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
};

// An old web view can't read the library, and may stop at what comes below too.
const canRead = window.pdfjsLib && window.pdfjsWorker;
if (!canRead) tell('unsupported');

function bytesOf(base64) {
  const letters = atob(base64);
  const bytes = new Uint8Array(letters.length);
  for (let index = 0; index < letters.length; index += 1) bytes[index] = letters.charCodeAt(index);
  return bytes;
}

// What scans may be packed with.
const codecs = { 'jbig2.wasm': '${jbig2}', 'openjpeg.wasm': '${openjpeg}' };
class Codecs {
  async fetch({ filename }) {
    return bytesOf(codecs[filename]);
  }
}

let pdf;
const sheets = document.getElementsByTagName('section');

/** Lays something over a part of a sheet. All parts are measured in the document's own points. */
function place(element, { x, y, width, height }, { size }) {
  const share = (part, whole) => 100 * part / whole + '%';
  Object.assign(element.style, {
    left: share(x, size.width),
    top: share(y, size.height),
    width: share(width, size.width),
    height: share(height, size.height),
  });
  return element;
}

async function draw(sheet, part, zoom, signal) {
  if (signal.aborted) throw signal.reason;
  const scale = devicePixelRatio * zoom * sheet.clientWidth / sheet.size.width;
  const canvas = place(document.createElement('canvas'), part, sheet);
  canvas.width = part.width * scale;
  canvas.height = part.height * scale;
  const viewport = sheet.page.getViewport({ scale, offsetX: -part.x * scale, offsetY: -part.y * scale });
  const drawing = sheet.page.render({ canvas, viewport });
  signal.addEventListener('abort', () => drawing.cancel());
  await drawing.promise;
  return canvas;
}

function linkTo({ url, rect }, sheet) {
  const [left, bottom, right, top] = sheet.size.convertToViewportRectangle(rect);
  const [x, y] = [Math.min(left, right), Math.min(top, bottom)];
  const part = { x, y, width: Math.abs(right - left), height: Math.abs(bottom - top) };
  const link = Object.assign(document.createElement('a'), { href: url, ariaLabel: url });
  link.onclick = (event) => {
    event.preventDefault();
    tell('link', url);
  };
  return place(link, part, sheet);
}

async function fill(sheet, signal) {
  sheet.page = await pdf.getPage([...sheets].indexOf(sheet) + 1);
  sheet.size = sheet.page.getViewport({ scale: 1 });
  sheet.style.aspectRatio = sheet.size.width / sheet.size.height;
  const { width, height } = sheet.size;
  const [canvas, { items }, notes] = await Promise.all([
    draw(sheet, { x: 0, y: 0, width, height }, 1, signal),
    sheet.page.getTextContent(),
    sheet.page.getAnnotations(),
  ]);
  const text = items.map(({ str, hasEOL }) => str + (hasEOL ? '\\n' : '')).join('');
  Object.assign(canvas, { role: 'img', ariaLabel: text || sheet.page.pageNumber + ' / ' + pdf.numPages });
  const links = notes.filter(({ url }) => url).map((note) => linkTo(note, sheet));
  if (!signal.aborted) sheet.replaceChildren(canvas, ...links);
}

function empty(sheet) {
  sheet.near.abort();
  // Its memory would otherwise wait for the next tidying.
  for (const canvas of sheet.querySelectorAll('canvas')) canvas.width = 0;
  sheet.replaceChildren();
  if (sheet.page) sheet.page.cleanup();
}

/** Only the pages around what is seen are held as pictures. */
const watcher = new IntersectionObserver(
  (changes) => {
    for (const { target: sheet, isIntersecting } of changes) {
      if (sheet.near) empty(sheet);
      if (!isIntersecting) continue;
      sheet.near = new AbortController();
      // A page that can't be drawn stays white, as the rest can be read.
      fill(sheet, sheet.near.signal).catch(() => {}).then(settle).then(() => tell('shown'));
    }
  },
  { root: document, rootMargin: '50%' },
);

/** Lays what is seen of a page over its picture once more, as sharp as the screen. */
async function sharpen(sheet, signal) {
  const [canvas] = sheet.children;
  if (!canvas) return;
  const { scale, offsetLeft, offsetTop, width, height } = visualViewport;
  const box = sheet.getBoundingClientRect();
  const points = sheet.size.width / box.width;
  const x = Math.max(0, offsetLeft - box.x);
  const y = Math.max(0, offsetTop - box.y);
  const right = Math.min(box.width, offsetLeft + width - box.x);
  const bottom = Math.min(box.height, offsetTop + height - box.y);
  const isSeen = scale > 1 && x < right && y < bottom;
  const part = { x: x * points, y: y * points, width: (right - x) * points, height: (bottom - y) * points };
  const detail = isSeen && (await draw(sheet, part, scale, signal));
  for (const older of sheet.querySelectorAll('canvas + canvas')) older.remove();
  if (detail) canvas.after(detail);
}

let rest;
let moving = new AbortController();
/** Waits until neither the zoom nor the page moves any more. */
function settle() {
  clearTimeout(rest);
  moving.abort();
  moving = new AbortController();
  rest = setTimeout(() => {
    for (const sheet of sheets) sharpen(sheet, moving.signal).catch(() => {});
  }, 200);
}

async function open(parts) {
  const data = new Uint8Array(await new Blob(parts).arrayBuffer());
  pdf = await pdfjsLib.getDocument({ data, BinaryDataFactory: Codecs, isEvalSupported: false }).promise;
  const { width, height } = (await pdf.getPage(1)).getViewport({ scale: 1 });
  for (let count = 0; count < pdf.numPages; count += 1) {
    const sheet = document.createElement('section');
    sheet.style.aspectRatio = width / height;
    document.body.append(sheet);
    watcher.observe(sheet);
  }
  visualViewport.onresize = visualViewport.onscroll = window.onscroll = settle;
}

const parts = [];
addEventListener('message', ({ source, data }) => {
  if (source && source !== parent) return;
  if (data) {
    parts.push(bytesOf(data));
    tell('more', parts.length);
  } else open(parts.splice(0)).catch(({ name, message }) => tell(name === 'PasswordException' ? 'unsupported' : 'failed', message));
});
if (canRead) tell('more', 0);
`;

/** Nothing but these scripts can run in the page, and nothing can be loaded into it. */
const policy = "default-src 'none'; script-src 'unsafe-inline' 'wasm-unsafe-eval'; style-src 'unsafe-inline'";

/**
 * Inline modules run in document order, so the library and the worker have set their globals
 * before the script looks for them. They stay separate because a module that an old web view can't
 * parse stops only itself, and the last one can still report it. The worker's global lets the
 * library work without loading a worker, which the policy would block. Sheets are positioned so
 * that the percentages from place() refer to them: a link starting at 150 of 600 points gets a
 * left of 25%. As their children are absolute, only the aspect ratio gives sheets their height.
 */
export const pdfPage = `<!doctype html>
<html>
  <head>
    <meta http-equiv="Content-Security-Policy" content="${policy}" />
    <meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=5" />
    <style>
      body { margin: 8px }
      section { position: relative; margin-bottom: 8px; background: #fff; box-shadow: 0 1px 4px #0006 }
      section > * { position: absolute }
    </style>
  </head>
  <body>
    <script type="module">${library}</script>
    <script type="module">${worker}</script>
    <script type="module">${script}</script>
  </body>
</html>`;

import type * as Phone from './backButton';

/** The topmost alert, sheet or lightbox. These close themselves on Escape. */
const topLayer = () =>
  [...document.querySelectorAll('dialog[open], [aria-modal="true"], [role="dialog"], [data-layer]')].findLast(
    (layer) => layer.checkVisibility() && !layer.closest('[aria-hidden="true"]'),
  );

function pressEscapeOn(layer: Element): void {
  for (const type of ['keydown', 'keyup']) {
    layer.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true, cancelable: true }));
  }
}

const isGuarded = () => history.state?.guard === true;

/**
 * Screens have no addresses, since their parameters hold records and callbacks. Instead one extra history
 * entry catches the browser's back button, and is put back for as long as there is something to close.
 */
export const connectBackButton: typeof Phone.connectBackButton = ({ canGoBack, goBack, subscribe }) => {
  const guard = () => {
    if (!isGuarded() && (canGoBack() || topLayer())) history.pushState({ guard: true }, '');
  };

  const onHistory = () => {
    // A deep link in the hash changes the history entry too.
    if (isGuarded() || location.hash) return;
    const layer = topLayer();
    if (!layer && !canGoBack()) return history.back();
    guard();
    if (layer) pressEscapeOn(layer);
    else goBack();
  };

  const onKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.repeat || document.fullscreenElement) return;
    if (!topLayer() && canGoBack()) goBack();
  };

  const listening = new AbortController();
  window.addEventListener('popstate', onHistory, { signal: listening.signal });
  // Captured, so that it is decided before a layer closes itself, and although text fields keep their keys.
  window.addEventListener('keydown', onKey, { capture: true, signal: listening.signal });
  // Alerts and sheets are no navigation, but they are added to the body.
  const layers = new MutationObserver(() => requestAnimationFrame(guard));
  layers.observe(document.body, { childList: true });
  const unsubscribe = subscribe(guard);
  guard();

  return () => {
    listening.abort();
    layers.disconnect();
    unsubscribe();
  };
};

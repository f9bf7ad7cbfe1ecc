// biome-ignore-all lint/performance/useDomNodeTextContent: only what is drawn counts.
// Each function here runs in the page, and so can use nothing from outside itself.

/** Lets `ms` of the app's time pass, and waits after each timer until the network and the screen are at rest. */
export async function passTime(ms: number): Promise<void> {
  const { soakClock: clock, soakNetwork: network } = window;
  // An app that never rests must still be looked at.
  const giveUp = performance.now() + 20_000;
  let changed = true;
  const observer = new MutationObserver(() => (changed = true));
  observer.observe(document, { childList: true, subtree: true });
  const isWaiting = () => network.pending > 0 || document.querySelector('body > input[type=file]');
  const nextTask = () =>
    new Promise((resolve) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = resolve;
      port2.postMessage(null);
    });

  const limit = Date.now() + ms;
  do {
    await nextTask();
    await nextTask();
    while ((changed || isWaiting()) && performance.now() < giveUp) {
      changed = !!isWaiting();
      await clock.realFrame();
    }
  } while (clock.runNext(limit) && performance.now() < giveUp);
  observer.disconnect();
}

export interface Control {
  name: string;
  x: number;
  y: number;
  /** The `type` of a field that takes text. */
  field?: string;
}

/** What a member has before them: only what nothing else covers. */
export function readScreen() {
  const centreOf = (element: Element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  };
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) && !element.parentElement?.closest('[aria-hidden=true]');
  const isOnTop = (element: Element) => {
    const { x, y } = centreOf(element);
    return element.contains(document.elementFromPoint(x, y));
  };
  const all = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];
  const nameOf = (element: HTMLElement) =>
    (element.ariaLabel ?? element.getAttribute('placeholder') ?? element.textContent).slice(0, 40);

  const roles = ['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'slider', 'menuitem', 'option'];
  const controls = all(`button, input, textarea, [tabindex="0"], ${roles.map((role) => `[role=${role}]`)}`)
    .filter((element) => !element.matches(':disabled, [aria-disabled=true]') && isOnTop(element))
    .map((element): Control => {
      const { type } = element as HTMLInputElement;
      const takesText = element.matches('textarea, input:not([type=checkbox], [type=radio], [type=range])');
      return { name: nameOf(element), ...centreOf(element), field: takesText ? type : undefined };
    });

  // Also what only a screen reader says.
  const texts = [document.body.innerText, ...all('[aria-label]').map(nameOf)].join('\n');
  const reports = (window as { reports?: { kind: string; [detail: string]: string }[] }).reports ?? [];
  return {
    controls,
    route: reports.findLast(({ name }) => name === 'screen_view')?.screen ?? '',
    crashes: reports.filter(({ message }) => message === 'A screen threw').map(({ error }) => `It threw ${error}`),
    alert: all('dialog[open]').at(-1)?.innerText.replace(/\s+/g, ' '),
    spinners: all('[role=progressbar]:not([aria-valuenow]), [aria-busy=true]').filter(isShown).map(nameOf),
    garbage: texts.match(/.{0,30}(\bundefined\b|\bNaN\b|\[object Object]|Invalid Date).{0,30}/)?.[0],
    isSignedIn: Object.keys(localStorage).some((key) => key.startsWith('secure:')),
    calls: window.soakNetwork.calls,
  };
}

/*
 * Looks for texts that a reader cannot make out. It walks the text nodes of the page, measures
 * their letters with a `Range`, and names the first fault of each: a broken word, a lost number,
 * or a cut edge. `findFaults` is sent to the browser as source, so its helpers must stay inside it
 * and it can use nothing from this module.
 */
import type { Page } from '@playwright/test';

/** Runs in the page. */
function findFaults(): string[] {
  const page = document.body.getBoundingClientRect();

  function boxOf(node: Text, from = 0, to = node.length): DOMRect {
    const range = document.createRange();
    range.setStart(node, from);
    range.setEnd(node, to);
    return range.getBoundingClientRect();
  }

  function common(one: DOMRect, other: DOMRect): DOMRect {
    const [left, top] = [Math.max(one.left, other.left), Math.max(one.top, other.top)];
    return new DOMRect(left, top, Math.min(one.right, other.right) - left, Math.min(one.bottom, other.bottom) - top);
  }

  /** Whether an edge hides a part of the text that no scrolling brings into view. */
  function isCut({ left, top, right, bottom }: DOMRect, within: Element | null, size: number): boolean {
    for (let at = within; at; at = at.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(at);
      const edge = at.getBoundingClientRect();
      if (/auto|scroll/.test(overflowX) && at.scrollWidth > at.clientWidth) return false;
      // An element that lets its content overflow hides nothing, so the search goes on upwards.
      // The body is checked regardless, as the edge of the page.
      if (overflowX === 'visible' && at !== document.body) continue;
      // What is hidden as a whole is folded, and not cut.
      if (top >= edge.bottom || bottom <= edge.top) return false;
      if (left < edge.left - 2 || right > edge.right + 2) return true;
      if (/auto|scroll/.test(overflowY)) return false;
      // A box is taller than its letters, so a quarter of the font size may be lost: 4 px at 16
      // px.
      if (top < edge.top - size / 4 || bottom > edge.bottom + size / 4) return true;
    }
    return false;
  }

  function faultOf(node: Text, text: HTMLElement): string | undefined {
    const letters = boxOf(node);
    if (letters.top >= page.bottom || letters.left >= page.right || letters.right <= page.left) return;
    const { whiteSpace, webkitLineClamp, fontSize } = getComputedStyle(text);
    const size = Number.parseFloat(fontSize);
    const frame = text.getBoundingClientRect();
    const isOneLine = whiteSpace === 'nowrap';

    // Splits at spaces, slashes and hyphens, where a line may rightly end: "Check-ins" counts as
    // two words.
    const words = [...node.data.matchAll(/[^\s/-]+/g)].map(({ 0: word, index }) => ({
      word,
      index,
      box: boxOf(node, index, index + word.length),
    }));
    // The box of a word spans all its lines. At 16 px, more than 30.4 px means that it runs over
    // two.
    const broken = words.find(({ box }) => !isOneLine && box.height > 1.9 * size);
    if (broken) return `breaks "${broken.word}"`;
    // The first word that ends within one font size of the edge, where the "…" goes, counts as
    // lost. In "Total time 12 h", losing "time" loses the 12 as well.
    const lost = text.scrollWidth > text.clientWidth && words.find(({ box }) => box.right > frame.right - size);
    if (isOneLine && lost && /\d/.test(node.data.slice(lost.index))) return 'loses a number';

    // A text with a limit of lines ends in "…".
    const endsItself = isOneLine || webkitLineClamp !== 'none';
    // A text that ends itself is measured by its visible part, and only against its ancestors,
    // since its own edge cuts on purpose.
    if (isCut(endsItself ? common(letters, frame) : letters, endsItself ? text.parentElement : text, size)) {
      return 'is cut';
    }
  }

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const faults: string[] = [];
  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    const text = node.parentElement?.closest<HTMLElement>('[dir]');
    if (!text?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const fault = faultOf(node, text);
    if (fault) faults.push(`"${node.data}" ${fault}`);
  }
  return faults;
}

/** The texts in view with a broken word or number, or cut without a "…". */
export const unreadableTexts = (page: Page) => page.evaluate(findFaults);

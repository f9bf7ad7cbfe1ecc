/*
 * Turns a seed and the current screen into the next step of a random walk. A step pairs a text for
 * the log with an action that runs only when the caller takes it. Chance is drawn while the step
 * is being made, from one generator, so an added or reordered draw changes what an old seed
 * replays.
 */
import { tour } from '@tour/entries';
import { seededRandom } from '../../sandbox/core/db';
import type { Rig, Screen } from './fixtures';
import type { Control } from './inPage';

const TEXTS = ['', ' ', 'Very long '.repeat(300), '🏋️‍♀️💪🏽', '&=%<>', '0', '-1', '12', '7,5', '9'.repeat(24), 'a'];
const DATES = ['', '0001-01-01', '2026-03-05', '9999-12-31'];

const STEPS_PER_VISIT = 50;
const STEPS_SIGNED_OUT = 12;

interface Step {
  text: string;
  take(): Promise<unknown>;
}

/** Decides what to do next, from its seed and from what is on the screen alone. */
export class Monkey {
  private readonly rig: Rig;
  private readonly edition: string;
  private readonly random: () => number;
  private readonly os: string;
  private readonly uses = new Map<string, number>();
  private stepsLeft = 0;

  constructor(rig: Rig, edition: string, seed: string) {
    this.rig = rig;
    this.edition = edition;
    this.random = seededRandom(`${edition} ${seed}`);
    this.os = this.pick(['android', 'ios']);
  }

  private pick<Item>(items: readonly Item[]): Item {
    // An empty list gives undefined despite the cast, so callers must check for that first.
    return items[Math.floor(this.random() * items.length)] as Item;
  }

  /** Signs in anew, often at one of the edition's screens, which taps alone would seldom reach. */
  private visit(): Step {
    const rows = tour.filter((row) => row.edition === this.edition && 'route' in row);
    const { rig, edition, os } = this;
    this.stepsLeft = STEPS_PER_VISIT;
    if (rows.length === 0 || this.random() < 0.4) {
      return { text: `open the first tab on ${os}`, take: () => rig.openFirstTab(edition, { os }) };
    }
    const { name } = this.pick(rows);
    return { text: `open ${name} on ${os}`, take: () => rig.open(name, edition, { os }) };
  }

  /** Of a few controls, the one used least, so that it gets further than the tab bar. */
  private choose({ controls, route }: Screen): Control {
    const usesOf = ({ name }: Control) => this.uses.get(`${route} ${name}`) ?? 0;
    // Three draws that may hit the same control; on a tie the earlier one stays. The counts
    // outlive a visit, so a later one still favours what was used less.
    const control = [1, 2, 3].map(() => this.pick(controls)).reduce((a, b) => (usesOf(b) < usesOf(a) ? b : a));
    this.uses.set(`${route} ${control.name}`, usesOf(control) + 1);
    return control;
  }

  private type({ name, x, y, field }: Control): Step {
    const { mouse, keyboard } = this.rig.page;
    const text = this.pick(field === 'date' ? DATES : TEXTS);
    const submits = this.random() < 0.3;
    return {
      text: `type ${JSON.stringify(text.slice(0, 24))} into "${name}"${submits ? ' and press Enter' : ''}`,
      take: async () => {
        // A date is filled in directly, without a click at the control's place.
        if (field === 'date') return this.rig.page.locator('input[type=date]').last().fill(text);
        await mouse.click(x, y);
        // Selecting everything first makes the new text replace the old.
        await keyboard.press('ControlOrMeta+a');
        // Inserting an empty text would leave the selection standing, so Delete clears it.
        await (text ? keyboard.insertText(text) : keyboard.press('Delete'));
        if (submits) await keyboard.press('Enter');
      },
    };
  }

  next(screen?: Screen): Step {
    const { page } = this.rig;
    // A visit starts at 50. If the next screen is signed out, min(49, 12) leaves 12 steps before a
    // new visit. Signing in later does not raise the count again, while signing out cuts a longer
    // one to 12.
    this.stepsLeft = Math.min(this.stepsLeft - 1, screen?.isSignedIn ? STEPS_PER_VISIT : STEPS_SIGNED_OUT);
    if (!screen || this.stepsLeft <= 0) return this.visit();

    const roll = this.random();
    if (roll < 0.02) return { text: 'reload', take: () => this.rig.reload() };
    // With no controls, choose would fail on undefined, so this check must come before it.
    if (roll < 0.08 || screen.controls.length === 0) return { text: 'back', take: () => page.keyboard.press('Escape') };
    if (roll < 0.16) {
      const pixels = this.pick([-600, 300, 600, 3000]);
      return { text: `scroll by ${pixels}`, take: () => page.evaluate(scrollMiddle, pixels) };
    }
    const control = this.choose(screen);
    if (control.field) return this.type(control);
    // The same roll decides again: from 0.16 to 0.93 it is a single tap, and 0.95 gives a double
    // one.
    const clickCount = roll > 0.93 ? 2 : 1;
    return {
      text: `${clickCount === 2 ? 'double-tap' : 'tap'} "${control.name}"`,
      take: () => page.mouse.click(control.x, control.y, { clickCount }),
    };
  }
}

/** Runs in the page. A wheel would scroll smoothly, in real time. */
function scrollMiddle(pixels: number): void {
  let list = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  // Climbs to the nearest ancestor that can scroll; where there is none, nothing happens.
  while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
  list?.scrollBy({ top: pixels, behavior: 'instant' });
}

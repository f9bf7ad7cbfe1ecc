import { setTimeout as wait } from 'node:timers/promises';
import { textOf, type ViewNode, type Views } from './views';

/** As it reads: a no-break space is one like any other. */
const plain = (text: string) => text.replace(/\s/g, ' ').toLowerCase();

const isText = ({ name }: ViewNode) => name === 'RCTText';

/** What a member sees and does. */
export function createMember(views: Views) {
  /** Waits for a view that shows the text, or has it as its label. The last one lies on top. */
  async function see(text: string, isWanted: (node: ViewNode) => boolean = () => true): Promise<ViewNode> {
    const has = (label: unknown) => plain(String(label ?? '')).includes(plain(text));
    const matches = (node: ViewNode) =>
      isWanted(node) && (has(node.props.accessibilityLabel) || (isText(node) && has(textOf(node))));
    for (const end = Date.now() + 60_000; Date.now() < end; await wait(30)) {
      const node = views.all().findLast(matches);
      if (node) return node;
    }
    throw new Error(`"${text}" never came. There is: ${views.all().filter(isText).map(textOf).join(' | ')}`);
  }

  async function press(text: string): Promise<void> {
    const button = await see(text);
    const touch = { identifier: 0, target: button.tag, pageX: 9, pageY: 9, timestamp: performance.now() };
    views.send(button, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    await wait(60);
    views.send(button, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  async function type(label: string, text: string): Promise<void> {
    const field = await see(label, ({ name }) => name.includes('TextInput'));
    views.send(field, 'topChange', { text, eventCount: 1 });
    views.send(field, 'topEndEditing', { text });
  }

  const hasText = () => views.all().some(isText);

  /** Waits until something is drawn and nothing more is asked for; a screen that never stops asking gets 10 seconds. */
  async function rest(isQuiet: () => boolean): Promise<void> {
    const end = Date.now() + 10_000;
    for (let times = 0; times < 10 && Date.now() < end; times = isQuiet() && hasText() ? times + 1 : 0) await wait(30);
  }

  return { see, press, type, hasText, rest };
}

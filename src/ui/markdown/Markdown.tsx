import { brand } from '@/config/style';
import { textOf } from '@/lib/text';
import { openLink } from '@/platform/links';
import { lazyPart } from '../lazyPart';
import type { MarkdownLook } from './MarkdownLook';

const MarkdownDocument = lazyPart(() => import('./MarkdownDocument').then((m) => m.MarkdownDocument), { isText: true });

/** Markdown as native text. The parser loads at first use; HTML is never run, and only web addresses are followed. */
export function Markdown({
  text,
  styles = brand.styles.productDescriptionMarkdown,
  onLinkPress = (address) => openLink(address),
  gap,
}: { text: string | null | undefined } & Partial<MarkdownLook>) {
  const readable = textOf(text);
  return readable ? <MarkdownDocument text={readable} look={{ styles, onLinkPress, gap }} /> : null;
}

/*
 * Draws Markdown as native views. The text is parsed into block tokens, and `blockNodes` picks a
 * view for each by its type, calling itself for what quotes and list items hold. Words go on to
 * `inlineNodes`, while `paragraphNodes` first takes out the pictures and draws them between the
 * runs of text. The look is handed down unchanged, so that nested blocks have the same styles and
 * the same answer to a pressed link.
 */
import type { Token, Tokens } from 'marked';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { brand } from '@/config/style';
import { Hairline } from '../layout/Hairline';
import { drawEach, inlineNodes, inOrder, withoutTags } from './inlineNodes';
import type { MarkdownLook } from './MarkdownLook';
import { MarkdownPicture } from './MarkdownPicture';
import { parseMarkdown } from './parseMarkdown';

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const;

export function MarkdownDocument({ text, look }: { text: string; look: MarkdownLook }) {
  const { gap = 12 } = look;
  return <View style={{ gap }}>{blockNodes(parseMarkdown(text), look)}</View>;
}

function blockNodes(tokens: Token[], look: MarkdownLook): ReactNode {
  return drawEach(tokens, (token) => {
    switch (token.type) {
      case 'heading':
        // Depth 2 takes index 1, which is `h2`. The first token of its own list gets no room above
        // it, and that holds inside a quote or a list item too.
        return (
          <Text
            role="heading"
            style={[look.styles[HEADINGS[token.depth - 1] ?? 'h6'], token !== tokens[0] && styles.heading]}
          >
            {inlineNodes(token.tokens, look)}
          </Text>
        );
      case 'paragraph':
      case 'text':
        // Text that the parser left as it was typed has no inner tokens, so it is passed on as a
        // run of one.
        return paragraphNodes(token.tokens ?? [token], look);
      case 'list':
        return <List list={token} look={look} />;
      case 'table':
        return <Table table={token} look={look} />;
      case 'blockquote':
        return <View style={[styles.blocks, styles.quote]}>{blockNodes(token.tokens, look)}</View>;
      case 'code':
        return <Text style={[look.styles.text, styles.code]}>{token.text}</Text>;
      case 'html':
        return <Text style={look.styles.text}>{withoutTags(token.text).trim()}</Text>;
      case 'hr':
        return <Hairline />;
      // The blank space between blocks and the definitions of links are tokens too, with nothing
      // to draw.
      default:
        return null;
    }
  });
}

/** A phone cannot lay a wide picture out inside a text, so each picture ends the run of text before it. */
function paragraphNodes(tokens: Token[], look: MarkdownLook): ReactNode {
  // Without a picture `at` is -1 and `tokens[-1]` is undefined, so `picture` is undefined as well
  // and the whole list is one run.
  const at = tokens.findIndex((token) => pictureOf(token));
  const picture = pictureOf(tokens[at]);
  // For text, picture, break, text, `at` is 1: the run is the first text, and the call for the
  // rest starts at 3, as the break would otherwise open the next run with an empty line. Each call
  // drops at least the picture, so the calls come to an end.
  const run = picture ? tokens.slice(0, at) : tokens;
  return (
    <>
      {run.some(({ raw }) => raw.trim()) ? <Text style={look.styles.text}>{inlineNodes(run, look)}</Text> : null}
      {picture ? <MarkdownPicture address={picture.href} description={picture.text} /> : null}
      {picture ? paragraphNodes(tokens.slice(tokens[at + 1]?.type === 'br' ? at + 2 : at + 1), look) : null}
    </>
  );
}

/** The token's picture, also when a link or an emphasis wraps nothing else. */
function pictureOf(token: Token | undefined): Tokens.Image | undefined {
  if (token?.type === 'image') return token as Tokens.Image;
  // Goes down through wrappers that hold a single token. A picture with words beside it in the
  // same link is not found here, and `inlineNodes` writes its description instead.
  return token && 'tokens' in token && token.tokens?.length === 1 ? pictureOf(token.tokens[0]) : undefined;
}

function List({ list, look }: { list: Tokens.List; look: MarkdownLook }) {
  // An ordered list counts on from its own first number: with a start of 3, the item at index 2 is
  // marked `5.`.
  const first = list.start === '' ? 1 : list.start;
  return (
    <View role="list" style={styles.list}>
      {inOrder(
        list.items.map((item, index) => (
          <View role="listitem" style={styles.row}>
            <Text style={[look.styles.li, styles.marker]}>{list.ordered ? `${first + index}.` : '•'}</Text>
            <View style={[styles.list, styles.cell]}>{blockNodes(item.tokens, look)}</View>
          </View>
        )),
      )}
    </View>
  );
}

function Table({ table, look }: { table: Tokens.Table; look: MarkdownLook }) {
  // Cells share the row's width equally, which keeps the columns in line although each row is laid
  // out by itself.
  const cell = ({ tokens, header, align }: Tokens.TableCell) => (
    <Text style={[look.styles[header ? 'strong' : 'text'], styles.cell, { textAlign: align ?? 'left' }]}>
      {inlineNodes(tokens, look)}
    </Text>
  );
  const row = (cells: Tokens.TableCell[]) => (
    <View style={[styles.row, styles.tableRow]}>{inOrder(cells.map(cell))}</View>
  );
  // The header goes through the same function as the rows; the `header` flag on its cells picks
  // the `strong` style.
  return <View>{inOrder([table.header, ...table.rows].map(row))}</View>;
}

const styles = StyleSheet.create({
  blocks: { gap: 12 },
  // Nearer to what it is about than to what went before.
  heading: { marginTop: 12 },
  quote: { paddingLeft: 12, borderLeftWidth: 3, borderLeftColor: brand.colors.muted_primary },
  code: { padding: 12, borderRadius: 8, backgroundColor: brand.colors.grey_background },
  list: { gap: 4 },
  row: { flexDirection: 'row', gap: 8 },
  marker: { minWidth: 16, textAlign: 'center' },
  cell: { flex: 1 },
  tableRow: { paddingVertical: 6, borderBottomWidth: 1, borderBottomColor: brand.colors.border },
});

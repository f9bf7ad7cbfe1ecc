import type { MarkedToken, Token } from 'marked';
import { createElement, Fragment, type ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';
import { isWebAddress } from '@/lib/addresses';
import { unescapeString } from '@/lib/text';
import { InlineLink } from '../text/InlineLink';
import type { MarkdownLook } from './MarkdownLook';

/** The parts of a document never move, so their places serve as their keys. */
export const inOrder = (nodes: ReactNode[]): ReactNode => createElement(Fragment, null, ...nodes);

/** Draws each token, keyed by its place. Without extensions the parser makes only its own kinds of token. */
export const drawEach = (tokens: Token[], draw: (token: MarkedToken) => ReactNode) =>
  inOrder((tokens as MarkedToken[]).map(draw));

/** What is left of HTML: its words and line breaks. */
export const withoutTags = (html: string) => unescapeString(html.replace(/<br\s*\/?>/gi, '\n').replace(/<[^>]*>/g, ''));

/** The contents of one run of text. Emphasis changes only the face, so that it fits a heading too. */
export function inlineNodes(tokens: Token[], look: MarkdownLook): ReactNode {
  const styled = (style: TextStyle, inner: Token[]) => <Text style={style}>{inlineNodes(inner, look)}</Text>;

  return drawEach(tokens, (token) => {
    switch (token.type) {
      case 'strong':
      case 'em':
        return styled({ fontFamily: look.styles[token.type].fontFamily }, token.tokens);
      case 'del':
        return styled({ textDecorationLine: 'line-through' }, token.tokens);
      case 'link':
        if (!isWebAddress(token.href)) return inlineNodes(token.tokens, look);
        return <InlineLink onPress={() => look.onLinkPress(token.href)}>{inlineNodes(token.tokens, look)}</InlineLink>;
      case 'br':
        return '\n';
      case 'html':
        return withoutTags(token.text);
      case 'text':
        return token.tokens
          ? inlineNodes(token.tokens, look)
          : unescapeString(token.text).replaceAll('&nbsp;', '\u00a0');
      default:
        return 'text' in token ? token.text : token.raw;
    }
  });
}

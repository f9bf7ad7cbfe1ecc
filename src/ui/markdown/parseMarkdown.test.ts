/*
 * Feeds the parser extreme nesting and length, and bounds both the depth of its tokens and its
 * time.
 */
import type { Token } from 'marked';
import { parseMarkdown } from './parseMarkdown';

/**
 * An empty list counts 1. A list token keeps its children in `items`, the others in `tokens`.
 */
const depthOf = (tokens: readonly Token[]): number =>
  1 +
  Math.max(
    0,
    ...tokens.map((token) =>
      depthOf([...('tokens' in token ? (token.tokens ?? []) : []), ...('items' in token ? token.items : [])]),
    ),
  );

test.each([
  ['quotes', '>'.repeat(100_000)],
  ['lists', '- '.repeat(3000)],
  ['emphases', '**a *b '.repeat(700) + 'b* a**'.repeat(700)],
  ['opened emphases', '*a '.repeat(100_000)],
])('%s without end are read in no time, and to a depth that can be drawn', (_, text) => {
  const start = performance.now();
  expect(depthOf(parseMarkdown(text))).toBeLessThan(25);
  expect(performance.now() - start).toBeLessThan(2000);
});

import { Lexer, type Token, type TokensList } from 'marked';

// What is deeper or longer stays as it was typed: thousands of ">" overflow the parser, and thousands of "*" stall it.
const DEEPEST = 10;
const LONGEST_PARAGRAPH = 5000;

class BoundedLexer extends Lexer {
  private depth = 0;

  /** Parses the text into the tokens, or adds it as it is. */
  private add(text: string, tokens: Token[], parse: () => void, longest = Number.POSITIVE_INFINITY) {
    if (this.depth === DEEPEST || text.length > longest) {
      tokens.push({ type: 'text', raw: text, text });
      return;
    }
    this.depth += 1;
    parse();
    this.depth -= 1;
  }

  override blockTokens(text: string, tokens: TokensList = Object.assign([], { links: {} }), clipped?: boolean) {
    this.add(text, tokens, () => super.blockTokens(text, tokens, clipped));
    return tokens;
  }

  override inlineTokens(text: string, tokens: Token[] = []) {
    this.add(text, tokens, () => super.inlineTokens(text, tokens), LONGEST_PARAGRAPH);
    return tokens;
  }
}

export const parseMarkdown = (text: string): Token[] => new BoundedLexer({ gfm: true, breaks: true }).lex(text);

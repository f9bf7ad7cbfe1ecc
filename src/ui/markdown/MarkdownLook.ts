import type { brand } from '@/config/style';

export interface MarkdownLook {
  /** One of the theme's sets of Markdown styles. */
  styles: typeof brand.styles.productDescriptionMarkdown;
  /** By default a link opens outside the app. */
  onLinkPress: (address: string) => void;
  /** Between its paragraphs. */
  gap?: number;
}

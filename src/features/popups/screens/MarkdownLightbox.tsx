/*
 * Shows a header and a Markdown text in a message lightbox, styled like a campaign challenge's
 * description. It passes no buttons of its own.
 */
import { brand } from '@/config/style';
import type { ScreenProps } from '@/navigation/types';
import { Markdown } from '@/ui/markdown/Markdown';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';

export function MarkdownLightbox({ route }: ScreenProps<'markdown_lightbox'>) {
  const { header, text } = route.params.data;
  return (
    <MessageLightbox header={header}>
      <Markdown text={text} styles={brand.styles.campaignChallengeDescriptionMarkdown} />
    </MessageLightbox>
  );
}

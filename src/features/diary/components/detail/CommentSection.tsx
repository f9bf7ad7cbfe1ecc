/*
 * Shows a comment in a titled card. An empty or missing text is replaced by a placeholder in the
 * light text colour, so the card stays.
 */
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { CardSection, prose } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';

/** The member's own words about an entry. */
export function CommentSection({ text, title = strings('notations.comment') }: { text?: string; title?: string }) {
  return (
    <CardSection title={title}>
      <Text color={text ? undefined : brand.colors.light_text} style={prose}>
        {text || strings('notations.no_comment')}
      </Text>
    </CardSection>
  );
}

import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { unbroken } from '@/lib/text';
import { prose } from '../layout/Section';
import { InlineLink } from './InlineLink';
import { Text } from './Text';

const LIMIT = 120;

/** A plain text, of which a long one shows its beginning and a link to the rest. */
export function ShortenedText({ text, color }: { text: string; color?: string }) {
  const [expanded, setExpanded] = useState(false);
  // By character, so that no emoji is cut in two.
  const characters = [...text];
  const isWhole = expanded || characters.length < LIMIT;
  return (
    <Text color={color} style={prose}>
      {isWhole ? text : `${characters.slice(0, LIMIT).join('')}... `}
      {isWhole ? null : (
        <InlineLink onPress={() => setExpanded(true)}>{unbroken(strings('receipts.iap_read_more'))}</InlineLink>
      )}
    </Text>
  );
}

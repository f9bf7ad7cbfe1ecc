import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { MoreButton } from '../buttons/MoreButton';
import { prose } from '../layout/Section';
import { Text } from './Text';

const LIMIT = 120;

/** A plain text, of which a long one shows its beginning and a button for the rest. */
export function ShortenedText({ text, color }: { text: string; color?: string }) {
  const [expanded, setExpanded] = useState(false);
  // By character, so that no emoji is cut in two.
  const characters = [...text];
  const isWhole = expanded || characters.length < LIMIT;
  // Neither four dots nor a blank before three.
  const beginning = characters
    .slice(0, LIMIT)
    .join('')
    .replace(/[\s.,:;!?]+$/, '');
  return (
    <View style={styles.text}>
      <Text color={color} style={prose}>
        {isWhole ? text : `${beginning}...`}
      </Text>
      {isWhole ? null : <MoreButton text={strings('receipts.iap_read_more')} onPress={() => setExpanded(true)} />}
    </View>
  );
}

const styles = StyleSheet.create({ text: { gap: 4 } });

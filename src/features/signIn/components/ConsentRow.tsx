/*
 * Draws a check box for consent whose sentence ends in a link to the terms. The parent holds the
 * state: `given` comes in, and a press reports its opposite through `onChange`. A touchable
 * without contents fills the row, the mark and the words lie over it and let presses through, and
 * the link on top takes its own.
 */
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckMark } from '@/ui/fields/Checkbox';
import { Text } from '@/ui/text/Text';

/**
 * Opening the terms leaves the consent as it is.
 */
const openTerms = () =>
  ReactNavigationActions.genericWebViewScene({
    title: strings('home.settings.user_terms'),
    url: config.policyUrl,
    hideBack: false,
  });

export function ConsentRow({ given, onChange }: { given: boolean; onChange: (given: boolean) => void }) {
  // The label joins both parts as they are, blank included. On the screen the lead is trimmed, and
  // `columnGap` makes the space before the link.
  const lead = strings('start.terms.part_1');
  const link = strings('start.terms.part_2');
  return (
    <View style={styles.row}>
      {/* The check box lies under the whole row, so that the link is a control of its own and not one inside it. */}
      <Touchable
        role="checkbox"
        label={lead + link}
        aria-checked={given}
        onPress={() => onChange(!given)}
        style={StyleSheet.absoluteFill}
      />
      <View aria-hidden style={styles.lead}>
        <CheckMark
          checked={given}
          size={22}
          color="white"
          borderColor="white"
          tickColor={brand.colors.dark_background}
        />
        {/* A phone may measure a text without the blank at its end. */}
        <Text color="white">{lead.trimEnd()}</Text>
      </View>
      <Touchable role="link" label={link} onPress={openTerms} style={styles.link}>
        <Text color="white" style={styles.underlined}>
          {link}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * Without `pointerEvents: 'none'` the mark and the words would catch the presses meant for the
 * check box beneath. The row wraps, so a link that does not fit beside the lead moves to the next
 * line, and its `maxWidth` makes a long one break inside the row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    marginBottom: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 4,
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  lead: { flexDirection: 'row', alignItems: 'center', gap: 10, pointerEvents: 'none' },
  link: { maxWidth: '100%', paddingVertical: 6 },
  underlined: { textDecorationLine: 'underline' },
});

/*
 * Shows two pages of help that share one layout: a title, then a heading and a text for each
 * entry. The scenes themselves only choose which texts to show, so a change to the layout affects
 * both. The entries come from the translations as pairs, not as one string.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { NavBar } from '@/ui/bars/NavBar';
import { Screen } from '@/ui/layout/Screen';
import { prose } from '@/ui/layout/Section';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { Text } from '@/ui/text/Text';

interface Props {
  title: string;
  /** Each a heading and what it is about. */
  entries: readonly (readonly [string, string])[];
}

/**
 * Entries are drawn in the order given and keyed by their heading, so no two headings on a page
 * may be the same in any language.
 */
function GuidePage({ title, entries }: Props) {
  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <NavBar hideBack={false} />
      <RefreshableScrollView tabIndex={0} contentContainerStyle={styles.page}>
        <Text role="heading" variant="h1">
          {title}
        </Text>
        {entries.map(([heading, text]) => (
          <View key={heading} style={styles.entry}>
            <Text role="heading" variant="h5">
              {heading}
            </Text>
            <Text style={prose}>{text}</Text>
          </View>
        ))}
      </RefreshableScrollView>
    </Screen>
  );
}

/** Questions that help a member who does not know what to write about. */
export const HelpGuideScene = () => <GuidePage title={strings('home.help_guide')} entries={strings('letter.help')} />;

/** What members ask about letters and weeks. */
export const FaqScene = () => <GuidePage title={strings('home.faq')} entries={strings('letter.answers')} />;

const styles = StyleSheet.create({
  page: { gap: 20, paddingHorizontal: brand.margins.larger, paddingTop: 8, paddingBottom: 32 },
  entry: { gap: 4 },
});

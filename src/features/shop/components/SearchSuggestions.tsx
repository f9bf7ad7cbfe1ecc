/*
 * Offers popular searches as chips and hands the text of the pressed one to onChoose; searching is
 * left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Chip } from '@/ui/buttons/Chip';
import { Text } from '@/ui/text/Text';

interface Props {
  suggestions: readonly string[];
  /**
   * Adds a line above the suggestions, which are shown either way.
   */
  foundNothing: boolean;
  onChoose: (text: string) => void;
}

/** What others search for. A tap searches for the same. */
export function SearchSuggestions({ suggestions, foundNothing, onChoose }: Props) {
  // The text is also the chip's key, so repeats are removed first. A Set keeps the first order:
  // yoga, run, yoga becomes yoga, run.
  return (
    <View style={styles.view}>
      {foundNothing ? <Text color={brand.colors.light_text}>{strings('logging.no_matches')}</Text> : null}
      <Text role="heading" variant="h4">
        {strings('shop.popular_searches')}
      </Text>
      <View style={styles.chips}>
        {[...new Set(suggestions)].map((text) => (
          <Chip key={text} text={text} onPress={() => onChoose(text)} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { gap: 12, paddingTop: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

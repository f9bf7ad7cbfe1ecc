/*
 * Draws a test as a card in one of three looks and opens its result on a press. The source is
 * checked first, then the type, and what is left gets a picture with shaded texts. The size and
 * shape are shared by the three, and each look adds its own style after them, which therefore
 * wins.
 */
import { StyleSheet, View } from 'react-native';
import type { TestNotation } from '@/api/diary/records';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { openNotation } from '@/navigation/openNotation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';

/**
 * Exported because the shelf has to reckon with the same width as the card.
 */
export const TEST_CARD_WIDTH = 250;

const { white, inbody_red } = brand.colors;

/** A test that the member has done. It opens its result. */
export function TestCard({ test }: { test: TestNotation }) {
  const { id, title, date, type, import_source, is_lifestyletest, header_url, lifo_id, lifo_result_table } = test.data;
  const open = () => openNotation(test);
  // A larger text needs more room below the picture.
  const card = [styles.card, { height: 80 + 70 * useTextScale() }];

  // The branches start below `useTextScale`, since a hook must run on every render. This one goes
  // first, so the source decides whatever the type says.
  if (import_source === 'inbody') {
    // With `||` an empty title is replaced too, not just a missing one.
    const name = title || 'InBody';
    return (
      <Touchable label={joinTexts([name, date])} onPress={open} style={[card, styles.scan]}>
        <Picture name="inbody_logo" size={64} />
        <Text variant="h5" color={white} numberOfLines={1}>
          {name}
        </Text>
        <Text variant="tabText" color={white}>
          {date}
        </Text>
      </Touchable>
    );
  }
  // A lifestyle test of type 'lifo' passes by here. It gets the pictured card and opens through
  // `openNotation`.
  if (type === 'lifo' && !is_lifestyletest) {
    // Two ids go along: `lifo_id` as the id, and the id of this test as `test_id`.
    const openResult = () =>
      ReactNavigationActions.lifoSurveyResult({ id: lifo_id, test_id: id, show_tables: lifo_result_table });
    return (
      <Touchable label={joinTexts([title, date])} onPress={openResult} style={[card, styles.lifo]}>
        <Picture name="lifo" width={120} height={64} />
        <Text variant="header" size={20} align="center" numberOfLines={2}>
          {title}
        </Text>
      </Touchable>
    );
  }
  return (
    <Touchable label={joinTexts([title, date])} onPress={open} style={[card, styles.pictured]}>
      {is_lifestyletest ? (
        <View style={picturePlace.aboveTexts}>
          <Picture name="lifestyletest_background" fill />
        </View>
      ) : (
        <RemotePicture uri={header_url} style={picturePlace.aboveTexts} />
      )}
      <ShadedTexts style={styles.texts}>
        <Text variant="h5" onPicture numberOfLines={2}>
          {title}
        </Text>
        <Text variant="tabText" onPicture>
          {date}
        </Text>
      </ShadedTexts>
    </Touchable>
  );
}

/**
 * The height is not set here, as it follows the text scale: 150 at a scale of 1, 185 at 1.5.
 * `pictured` takes back the padding and the gap so that the picture can reach the edges, where
 * `overflow` cuts it to the round corners.
 */
const styles = StyleSheet.create({
  card: {
    width: TEST_CARD_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 16,
    borderRadius: brand.styles.pictureCard.borderRadius,
    overflow: 'hidden',
    backgroundColor: brand.colors.dark_background,
  },
  pictured: { alignItems: 'stretch', justifyContent: 'flex-end', gap: 0, padding: 0 },
  texts: { gap: 2, padding: 12 },
  scan: { alignItems: 'flex-start', justifyContent: 'flex-end', gap: 2, padding: 12, backgroundColor: inbody_red },
  lifo: { borderWidth: 1, borderColor: brand.colors.border, backgroundColor: white },
});

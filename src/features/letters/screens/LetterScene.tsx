/*
 * Shows the letter of one order, part by part, and lets the member write, rewrite and share it.
 * LetterPage supplies the letter for the order id of the route. Each part leads to the writing
 * screen, which reports back through a callback, and sharing reports in the same way. Both reports
 * end in one piece of state that chooses the dialog to show.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LetterRecord } from '@/api/letters/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { MessageDialog } from '@/ui/feedback/MessageDialog';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { LetterPage } from '../components/LetterPage';
import { ShareLetter } from '../components/ShareLetter';
import { UnwrittenPart } from '../components/UnwrittenPart';
import { WrittenPart } from '../components/WrittenPart';
import { isPartEditable, partsOf } from '../letterParts';

const Medal = () => (
  <View style={styles.medal}>
    <Picture name="leaderboard_gold" fill />
    <Picture name="mail" size={30} color={brand.colors.dark_background} />
  </View>
);

const SharedLetter = () => (
  <Card style={styles.shared}>
    <Medal />
    <Text role="heading" variant="h4" color={brand.colors.darkCard.text} align="center">
      {strings('letter.shared')}
    </Text>
    <Text color={brand.colors.darkCard.text} align="center" style={styles.text}>
      {strings('letter.shared_description')}
    </Text>
  </Card>
);

/** The letter that goes with a program: its four parts, and the way to share them. */
export function LetterScene({ route }: ScreenProps<'qn_letter'>) {
  // One value for both dialogs, so that they can't be open together. Undefined shows none.
  const [news, setNews] = useState<'begun' | 'shared'>();
  const close = () => setNews(undefined);

  // Takes all the parts, as whether an empty one can be written depends on the one before. With
  // only part 1 written, part 2 gets a way to write it, while parts 3 and 4 are drawn without.
  function drawPart(letter: LetterRecord, parts: string[], index: number) {
    const number = index + 1;
    // Settled before the member writes, so it tells whether this would be the first step.
    // Rewriting part 1 does not count, nor does filling it in again while part 2 is there.
    const isFirst = index === 0 && !parts[0] && !parts[1];
    // The same function serves to write and to rewrite. It passes on the whole letter, from which
    // the writing screen picks the part by its number.
    const write = () =>
      ReactNavigationActions.qn_create_letter_part({
        partIndex: number,
        letter: { getLetter: letter },
        // An emptied part is reported too, but its empty text brings no dialog.
        onSaved: (text) => isFirst && text && setNews('begun'),
      });
    const text = parts[index];
    if (text) return <WrittenPart key={number} number={number} text={text} onPress={write} />;
    // Without onWrite the part is shown but offers no way into the writing screen.
    return <UnwrittenPart key={number} number={number} onWrite={isPartEditable(parts, index) ? write : undefined} />;
  }

  return (
    <>
      <LetterPage title={strings('letter.write_title')} orderId={route.params.orderId}>
        {(letter) => (
          <>
            <View style={styles.intro}>
              <Text role="heading" variant="h1">
                {strings('letter.letter_scene_title')}
              </Text>
              <Text color={brand.colors.light_text} style={styles.text}>
                {strings('letter.letter_scene_description')}
              </Text>
            </View>
            {partsOf(letter).map((_, index, parts) => drawPart(letter, parts, index))}
            {letter.isSent ? <SharedLetter /> : <ShareLetter letter={letter} onShared={() => setNews('shared')} />}
          </>
        )}
      </LetterPage>
      {news === 'begun' ? (
        <MessageDialog
          picture={<Medal />}
          title={strings('letter.step_one_done_title')}
          text={strings('letter.step_one_done')}
          onClose={close}
        >
          <GradientButton
            text={strings('letter.next_step')}
            size="medium"
            colorPreset="primary"
            onPress={() => {
              // The news is cleared before leaving, or the dialog would still be open on coming
              // back to this scene.
              close();
              ReactNavigationActions.qn_home();
            }}
          />
          <TextButton text={strings('letter.later')} color={brand.colors.text.dark} showArrow={false} onPress={close} />
        </MessageDialog>
      ) : null}
      {news === 'shared' ? (
        <MessageDialog
          picture={<Medal />}
          title={strings('letter.congrats')}
          text={strings('letter.congrats_description')}
          onClose={close}
        >
          <GradientButton text={strings('letter.continue')} size="medium" colorPreset="primary" onPress={close} />
        </MessageDialog>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  intro: { gap: 8, paddingVertical: 8 },
  text: { lineHeight: 20 },
  medal: { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
  shared: { alignItems: 'center', gap: 8, marginTop: 8, backgroundColor: brand.colors.darkCard.background },
});

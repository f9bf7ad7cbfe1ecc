/*
 * Asks in a popup how the member feels and saves the answer as a whole number. The entry editor
 * holds the draft, loads a stored feeling and runs the save; the slider, the face and the card's
 * colour all follow the draft's position. That position counts the other way round from the
 * slider, so it is turned over both on the way in and on the way out.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { mix } from '@/lib/color';
import { today } from '@/lib/days';
import { clamp } from '@/lib/numbers';
import type { ScreenProps } from '@/navigation/types';
import { Slider } from '@/platform/Slider';
import { getFeeling_noState, saveFeeling_noState } from '@/store/diary/entry/notes';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Picture } from '@/ui/Picture';
import { BaseLightbox } from '@/ui/popups/BaseLightbox';
import { usePopup } from '@/ui/popups/usePopup';
import { Text } from '@/ui/text/Text';
import { moodFace } from '../moodFace';
import { useEntryEditor } from '../useEntryEditor';

/**
 * The high end of the position is the bad one. A position of 2 therefore stands at 8 on the
 * slider, and dragging to 3 gives a position of 7.
 */
const WORST = 10;
const { primary, highlight, white, border } = brand.colors;

export function FormNotationEditScene({ route: { params = {} } }: ScreenProps<'formNotation'>) {
  const popup = usePopup();
  const { draft, change, loading, saving, save } = useEntryEditor(params, {
    // A new entry starts in the middle of the scale, on the day the caller named or else today.
    blank: () => ({ position: 5, date: params.date ?? today() }),
    load: getFeeling_noState,
    toDraft: ({ value, date }) => ({ position: Number(value), date }),
    // The slider moves in quarters so that it glides, but only whole positions are stored: 3.25 is
    // saved as 3 and 3.5 as 4.
    save: ({ position, date }) => saveFeeling_noState(params.id, date, Math.round(position)),
  });
  const question = strings('form.how_are_you_feeling');
  // The share runs from 0 at position 1 to 1 at position 10, so 5 gives 4/9. The slider also
  // reaches position 0, which would give -1/9 without the clamp.
  const backgroundColor = mix(primary, highlight, clamp((draft.position - 1) / (WORST - 1), 0, 1));

  // While a save is running, a tap beside the card must not close it, and the spinner takes the
  // place of the slider so the draft cannot be changed there.
  return (
    <BaseLightbox popup={popup} label={question} closeOnBackdrop={!saving} style={[styles.card, { backgroundColor }]}>
      <Text role="heading" variant="h3" color={white} align="center">
        {question}
      </Text>
      <View style={styles.choice}>
        {saving ? (
          <ActivityIndicator aria-label={strings('saving')} size="large" color={white} />
        ) : (
          <>
            <Picture name={moodFace(draft.position)} size={100} />
            <View style={styles.scale}>
              {/* The values fall towards "good", which is at the right. */}
              <Slider
                label={question}
                min={0}
                max={WORST}
                step={0.25}
                value={WORST - draft.position}
                color={highlight}
                restColor={border}
                onChange={(fromLeft) => change({ position: WORST - fromLeft })}
              />
              <View style={styles.ends}>
                <Text variant="h8">{strings('form.bad')}</Text>
                <Text variant="h8">{strings('form.good')}</Text>
              </View>
            </View>
          </>
        )}
      </View>
      <OutlineButton text={strings('save')} size="large" loading={loading} onPress={save} />
    </BaseLightbox>
  );
}

/**
 * The least height of the choice keeps the card from collapsing when the small spinner replaces
 * the face and slider.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 24, paddingHorizontal: 20 },
  choice: { minHeight: 200, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: 24 },
  scale: {
    width: '100%',
    maxWidth: 300,
    paddingHorizontal: 16,
    paddingTop: 6,
    paddingBottom: 12,
    borderRadius: 14,
    backgroundColor: white,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});

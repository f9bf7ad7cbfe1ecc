/*
 * Lets the member write one part of a letter, starting from what the letter already holds. The
 * save request hands the settling of the text to savePart, and its result decides what follows:
 * the screen closes, stays open, or leaves the typed text behind.
 */
import { StyleSheet, View } from 'react-native';
import { savePart } from '@/api/letters/changes';
import type { Outcome } from '@/api/request';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useAppDispatch } from '@/store/hooks';
import { save } from '@/store/work';
import { Text } from '@/ui/text/Text';
import { WritingScreen } from '../components/WritingScreen';
import { partNames, partsOf } from '../letterParts';
import { useSharedText } from '../useSharedText';

/** One of the four parts of a letter, to be written or rewritten. */
export function CreateLetterPartScene({ route }: ScreenProps<'qn_create_letter_part'>) {
  const {
    partIndex,
    letter: { getLetter: letter },
    onSaved,
  } = route.params;
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  // partIndex counts from 1, the parts from 0: part 2 is found at index 1.
  const written = partsOf(letter)[partIndex - 1];
  const { text, setText, settle, leave } = useSharedText(written ?? '', `letter ${letter.id} ${partIndex}`);

  const send = useSubmit(async () => {
    const name = partNames[partIndex - 1];
    // A partIndex outside of 1 to 4 names no part, so nothing is sent.
    if (!name) return;
    // Only "failed" becomes an error. Other results travel on as a payload, to be told apart in
    // saved.
    const request = async (): Promise<Outcome<{ result: string }>> => {
      const result = await savePart(letter, name, settle);
      return result === 'failed' ? { error: true, payload: new Error(result) } : { error: false, payload: { result } };
    };
    const saved = (result: string) => {
      // Any result but "saved" leaves the screen open and does not tell the caller.
      if (result === 'saved') close(() => onSaved?.(text));
      return undefined;
    };
    // Reached by a dispatch that yields nothing truthy. The text is then left behind under the
    // name of this letter and part.
    if (!(await dispatch(save({ request, saved })))) leave();
  });

  return (
    <WritingScreen
      title={strings('letter.write_title')}
      intro={
        <View style={styles.intro}>
          <Text role="heading" variant="h2">
            {`${strings('letter.write_part')} ${partIndex}`}
          </Text>
          <Text color={brand.colors.light_text}>{strings('letter.write_hint')}</Text>
        </View>
      }
      value={text}
      onChangeText={setText}
      placeholder={strings('letter.write_content_placeholder')}
      autoFocus={!written}
      action={{ text: strings('save'), onPress: send.run }}
      saving={send.busy}
      changed={text !== (written ?? '')}
    />
  );
}

const styles = StyleSheet.create({ intro: { gap: 4, paddingHorizontal: 20, paddingTop: 12 } });

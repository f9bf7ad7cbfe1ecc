import { StyleSheet, View } from 'react-native';
import { savePart } from '@/api/letters/changes';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { showFailure } from '@/store/dialogs';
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
  const close = useCloseRoute();
  const written = partsOf(letter)[partIndex - 1];
  const { text, setText, settle } = useSharedText(written ?? '');

  const save = useSubmit(async () => {
    const name = partNames[partIndex - 1];
    if (!name) return;
    const outcome = await savePart(letter, name, settle);
    if (outcome === 'failed') showFailure();
    if (outcome === 'saved') close(() => onSaved?.(text));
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
      action={{ text: strings('save'), onPress: save.run }}
      saving={save.busy}
      changed={text !== (written ?? '')}
    />
  );
}

const styles = StyleSheet.create({ intro: { gap: 4, paddingHorizontal: 20, paddingTop: 12 } });

/*
 * Offers a letter for sharing and asks for a confirmation before the request is made. The button
 * on the card works only when isComplete accepts the letter, and all it does is open a dialog. The
 * dialog's own button stays disabled until the checkbox is ticked, and that one runs the request.
 * A success goes to onShared, so the parent decides what follows; a refusal ends in a message
 * here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shareLetter } from '@/api/letters/changes';
import type { LetterRecord } from '@/api/letters/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { showFailure, showMessage } from '@/store/dialogs';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { MessageDialog } from '@/ui/feedback/MessageDialog';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { isComplete } from '../letterParts';

/** Sends a finished letter to the edition's reader, once the member is sure. */
export function ShareLetter({ letter, onShared }: { letter: LetterRecord; onShared: () => void }) {
  const [isAsking, setIsAsking] = useState(false);
  // Held here and not inside the dialog, so the tick outlasts a closing of the dialog for as long
  // as this card stays mounted.
  const [isSure, setIsSure] = useState(false);

  const share = useSubmit(async () => {
    // The dialog closes before the request starts, so the wait shows on the card's button through
    // `share.busy`.
    setIsAsking(false);
    const { shared, reason } = await shareLetter(letter);
    if (shared) return onShared();
    // A refusal that brings a reason shows it under the general title; a missing or empty reason
    // falls back to the standard failure message. onShared runs in neither case.
    if (reason) showMessage(strings('failed'), reason);
    else showFailure();
  });

  return (
    <Card style={styles.card}>
      <Text role="heading" variant="h4">
        {strings('letter.share')}
      </Text>
      <Text color={brand.colors.light_text} style={styles.text}>
        {strings('letter.share_description')}
      </Text>
      <GradientButton
        text={strings('letter.share')}
        size="medium"
        colorPreset="primary"
        disabled={!isComplete(letter)}
        loading={share.busy}
        onPress={() => setIsAsking(true)}
        style={styles.button}
      />
      <Text variant="smallBody" color={brand.colors.light_text} align="center">
        {strings('letter.share_disclaimer')}
      </Text>
      {isAsking ? (
        <MessageDialog title={strings('letter.share')} onClose={() => setIsAsking(false)}>
          <Checkbox label={strings('letter.confirm')} checked={isSure} onChange={setIsSure} />
          <View style={styles.answers}>
            <GradientButton
              text={strings('cancel')}
              size="medium"
              colorPreset="secondary"
              onPress={() => setIsAsking(false)}
              style={styles.answer}
            />
            <GradientButton
              text={strings('letter.share')}
              size="medium"
              colorPreset="primary"
              disabled={!isSure}
              onPress={share.run}
              style={styles.answer}
            />
          </View>
        </MessageDialog>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, marginTop: 8 },
  text: { lineHeight: 20 },
  button: { marginVertical: 8 },
  answers: { flexDirection: 'row', gap: 12, marginTop: 12 },
  answer: { flex: 1, minWidth: 0, paddingHorizontal: 8 },
});

/*
 * Lets a member type a code and send it to the server, and decides what becomes of the text
 * afterwards. The text lives in the state of CodeField, while CodeInput draws it and reports
 * typing and sending. Whether a code is on its way comes from the store, so every CodeInput on
 * screen shows the same spinner. The answer comes back through the callback given to
 * handleSendCode, and the field is emptied or kept by its outcome.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ResponseError } from '@/api/ResponseError';
import type { CodeRedemptionResult } from '@/api/settings/codeRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { isBusy } from '@/store/busy';
import { showFailure } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { sendingCode } from '@/store/settings/codes/actions';
import { handleCodeResultError, handleCodeResultSuccess, handleSendCode } from '@/store/settings/codes/handleCode';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { Card } from '@/ui/layout/Card';
import { Group } from '@/ui/lists/RowGroup';
import { Text } from '@/ui/text/Text';

interface InputProps {
  code: string;
  onChange: (code: string) => void;
  onSend: () => void;
  /** For an owner with a button of its own. */
  hideArrow?: boolean;
}

/** The box to type a code in. While one is on its way, it shows a spinner and sends no other. */
export function CodeInput({ code, onChange, onSend, hideArrow }: InputProps) {
  const sending = useAppSelector((state) => isBusy(state, sendingCode));
  // The handlers go to the text input but the ring to the box around it, so the arrow and spinner
  // lie within the ring as well.
  const { ring, handlers } = useFocusRing({});
  const name = strings('home.profile.code_header');
  const { primary } = brand.colors;

  return (
    <View style={[styles.box, ring]}>
      <TextInput
        {...handlers}
        label={name}
        placeholder={name}
        value={code}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="send"
        doneBar
        onChangeText={onChange}
        onSubmitEditing={() => sending || onSend()}
        style={styles.input}
      />
      {sending ? (
        <ActivityIndicator aria-label={strings('kit.loading')} color={primary} style={styles.spinner} />
      ) : null}
      {sending || hideArrow ? null : (
        <IconButton label={strings('send')} icon="send_arrow" size={22} color={primary} onPress={onSend} />
      )}
    </View>
  );
}

/** The code field of the menus. It empties itself once its code has done its work. */
export function CodeField({ title, trim }: { title?: string; trim?: boolean }) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');

  // Each early return leaves the text in place, so the member can correct it or send it again.
  // Only an outcome that gets past them all reaches the clearing at the end.
  const onDone = (outcome: CodeRedemptionResult) => {
    // Tested before the general Error, so that an answer from the server is handled together with
    // the code it belongs to and does not end in the general failure dialog.
    if (outcome instanceof ResponseError) return handleCodeResultError(code, outcome.serverError);
    if (outcome instanceof Error) return showFailure();
    if ('result' in outcome) {
      if (!outcome.result.code_activated) return;
      // Only the first connection is passed on, and it is undefined when the list is missing or
      // empty.
      handleCodeResultSuccess(outcome.result.connections?.[0]);
    }
    setCode('');
  };

  return (
    <Group title={title ?? strings('home.profile.code_header')}>
      <Card style={styles.card}>
        <CodeInput
          code={code}
          onChange={setCode}
          onSend={() => dispatch(handleSendCode(trim ? code.trim() : code, onDone))}
        />
        <Text variant="smallBody" color={brand.colors.light_text}>
          {strings('home.settings.promoCodeDescription')}
        </Text>
      </Card>
    </Group>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  box: {
    ...brand.styles.field,
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
  },
  input: { flex: 1, height: 46 },
  spinner: { width: 44 },
});

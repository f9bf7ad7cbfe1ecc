/*
 * Lets the user redeem any number of codes before going on, and lists those accepted. Each result
 * comes back through a callback that reports a failure or adds to the list. Once the list has an
 * entry, the skip button gives way to one that also refreshes the data.
 */
import Ticket from 'lucide-react-native/icons/ticket';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResponseError } from '@/api/ResponseError';
import type { CodeConnection, CodeRedemptionResult } from '@/api/settings/codeRecords';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { showFailure } from '@/store/dialogs';
import { useAppDispatch } from '@/store/hooks';
import { refreshAfterCode } from '@/store/settings/codes/actions';
import { handleCodeResultError, handleCodeResultSuccess, handleSendCode } from '@/store/settings/codes/handleCode';
import { FormInput } from '@/ui/fields/FormInput';
import { Text } from '@/ui/text/Text';
import { Page, type PageProps } from './Page';
import { Emblem, NextButton, SkipButton } from './pageParts';

/**
 * Joins shop and name, so that equal names in two shops stay apart: shop 12 with the name Club
 * gives '12:Club'.
 */
const keyOf = ({ shop_id, name }: CodeConnection) => `${shop_id}:${name}`;

export function UserOnboardingCode({ handleNext }: PageProps) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  // One entry per connection, not per code, so a code that brings two connections is listed twice.
  const [activated, setActivated] = useState<{ key: string; code: string }[]>([]);

  // A `ResponseError` is tested ahead of the general `Error`, so that its server error reaches the
  // handler that works with the code.
  const onResult = (outcome: CodeRedemptionResult) => {
    if (outcome instanceof ResponseError) return handleCodeResultError(code, outcome.serverError);
    if (outcome instanceof Error) return showFailure();
    if (!('result' in outcome) || !outcome.result?.code_activated) return;
    // If a code brings A and B and A is already listed, only B is added. If both are listed,
    // `news` holds a single undefined, and the entry takes the code itself as its key.
    const added = (outcome.result.connections ?? []).filter((one) => !activated.some(({ key }) => key === keyOf(one)));
    // One that connects to nothing new has been accepted all the same.
    const news = added.length > 0 ? added : [undefined];
    // Runs once per new connection, or once without any for a code that brought nothing new.
    for (const connection of news) handleCodeResultSuccess(connection);
    setActivated([...activated, ...news.map((connection) => ({ key: connection ? keyOf(connection) : code, code }))]);
  };
  // The keyboard's submit key and the send button share this one, and with it the busy state.
  const send = useSubmit(() => dispatch(handleSendCode(code, onResult)));

  // The refresh is started but not waited for, so the next page comes at once. Skipping goes
  // straight to `handleNext`, as no code has changed anything by then.
  const next = () => {
    dispatch(refreshAfterCode());
    handleNext();
  };

  return (
    <Page
      picture={<Emblem icon={Ticket} />}
      heading={strings('onboarding.code_title')}
      paragraphs={[strings('onboarding.code_description')]}
      buttons={activated.length > 0 ? <NextButton onPress={next} /> : <SkipButton onPress={handleNext} />}
    >
      <View style={styles.row}>
        <FormInput
          placeholder={strings('home.profile.code_header')}
          autoComplete="off"
          autoCapitalize="none"
          value={code}
          onChangeText={setCode}
          onSubmitEditing={send.run}
          containerStyle={styles.field}
          inputFieldStyle={styles.box}
        />
        <NextButton size="medium" text={strings('send')} loading={send.busy} onPress={send.run} />
      </View>
      {activated.length > 0 ? (
        <View style={styles.list}>
          <Text role="heading" variant="header" color="white">
            {strings('onboarding.code_activated')}
          </Text>
          {activated.map((entry) => (
            <Text key={entry.key} color="white" align="center">
              {entry.code}
            </Text>
          ))}
        </View>
      ) : null}
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  box: { height: 44 },
  list: { alignItems: 'center', gap: 6, marginTop: 8 },
});

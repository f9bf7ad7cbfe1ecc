import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { BottomSheet } from '@/ui/sheets/BottomSheet';

interface Props {
  question: string;
  /** What the button says, and does. */
  action: string;
  visible: boolean;
  onClose: () => void;
  onSure: () => void;
}

/** Asks the member to say that they are sure, before something is lost for good. */
export function SureSheet({ question, action, visible, onClose, onSure }: Props) {
  const [isSure, setSure] = useState(false);
  // If it fails, the member is asked anew.
  const close = () => {
    setSure(false);
    onClose();
  };
  return (
    <BottomSheet title={question} visible={visible} onClose={close}>
      <View style={styles.question}>
        <Checkbox label={strings('home.account.delete_account.delete_checkbox')} checked={isSure} onChange={setSure} />
        <GradientButton
          size="large"
          text={action}
          colorPreset="remove"
          disabled={!isSure}
          onPress={() => {
            close();
            onSure();
          }}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ question: { gap: 20, padding: 24, paddingTop: 4 } });

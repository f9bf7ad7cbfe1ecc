/*
 * Offers a row that opens a bottom sheet with the member's id as a QR code. The open state is held
 * here: the row sets it, and the close button and the sheet itself both clear it through the same
 * function. Where the edition has no quick connect, nothing is drawn.
 */
import QrIcon from 'lucide-react-native/icons/qr-code';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '@/ui/buttons/IconButton';
import { QrCode } from '@/ui/images/QrCode';
import { FailedState } from '@/ui/lists/LoadStates';
import { RowGroup } from '@/ui/lists/RowGroup';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';

/** A row that shows the member's id as a code, for a personal trainer to scan. */
export function QuickConnect({ id }: { id: number | string | undefined }) {
  // Stays above the early return, since hooks must run in the same order on each render.
  const [isOpen, setOpen] = useState(false);
  if (!config.useQuickConnect) return null;
  const title = strings('quick_connect.quick_connect_title');
  const close = () => setOpen(false);

  // The row is there even without an id. The sheet then shows the failed state, without a retry,
  // in place of the code.
  return (
    <>
      <RowGroup
        title={strings('quick_connect.settings_title')}
        rows={[{ title, icon: QrIcon, onPress: () => setOpen(true) }]}
      />
      <BottomSheet title={title} visible={isOpen} onClose={close}>
        <IconButton label={strings('kit.close')} icon="close" size={20} onPress={close} style={styles.close} />
        <ScrollView contentContainerStyle={styles.content}>
          <Text variant="large_body" color={brand.colors.light_text} align="center">
            {strings('quick_connect.description')}
          </Text>
          {id ? <QrCode text={String(id)} label={strings('settings.qr_code', { id })} size={240} /> : <FailedState />}
        </ScrollView>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 6, left: 6 },
  content: { alignItems: 'center', gap: 28, paddingHorizontal: 28, paddingBottom: 44 },
});

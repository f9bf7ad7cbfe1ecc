import QrCode from 'lucide-react-native/icons/qr-code';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { config } from '@/config/config';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '@/ui/buttons/IconButton';
import { FailedState } from '@/ui/lists/LoadStates';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';
import { RowGroup } from './RowGroup';

/** A row that shows the member's id as a code, for a personal trainer to scan. */
export function QuickConnect({ id }: { id: number | string | undefined }) {
  const [isOpen, setOpen] = useState(false);
  if (!config.useQuickConnect) return null;
  const title = strings('quick_connect.quick_connect_title');
  const close = () => setOpen(false);

  return (
    <>
      <RowGroup
        title={strings('quick_connect.settings_title')}
        rows={[{ title, icon: QrCode, onPress: () => setOpen(true) }]}
      />
      <BottomSheet title={title} visible={isOpen} onClose={close}>
        <IconButton label={strings('kit.close')} icon="close" size={20} onPress={close} style={styles.close} />
        <ScrollView contentContainerStyle={styles.content}>
          <Text variant="large_body" color={brand.colors.light_text} align="center">
            {strings('quick_connect.description')}
          </Text>
          {id ? (
            <View accessible role="img" aria-label={strings('settings.qr_code', { id })}>
              <QRCode value={String(id)} size={240} />
            </View>
          ) : (
            <FailedState />
          )}
        </ScrollView>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 6, left: 6 },
  content: { alignItems: 'center', gap: 28, paddingHorizontal: 28, paddingBottom: 44 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { isWebAddress } from '@/lib/addresses';
import type { ScreenProps } from '@/navigation/types';
import { showAlert } from '@/platform/alert';
import { openLink } from '@/platform/links';
import { PdfView } from '@/platform/PdfView';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';

export function PdfViewer({ route }: ScreenProps<'pdf_viewer'>) {
  const { src = '' } = route.params;
  const title = src.split('/').at(-1) || strings('kit.pdf_viewer');
  const [failed, setFailed] = useState(false);

  const fail = (failure: object) => {
    setFailed(true);
    showAlert('Failed to display PDF', JSON.stringify(failure), [{ text: strings('ok') }]);
  };
  const openOutside = (
    <View style={styles.notice}>
      <Text variant="large_body" align="center">
        {strings('kit.pdf_opens_outside')}
      </Text>
      <GradientButton large text={strings('kit.open_pdf')} colorPreset="primary" onPress={() => openLink(src)} />
    </View>
  );

  return (
    <Screen background={brand.colors.container_background}>
      <TopBar title={title} height={64} />
      {isWebAddress(src) && !failed ? (
        <PdfView address={src} label={title} fallback={openOutside} onError={fail} />
      ) : (
        <View style={styles.notice}>
          <Text align="center" color={brand.colors.light_text}>
            {strings('kit.page_unavailable')}
          </Text>
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 40 },
});

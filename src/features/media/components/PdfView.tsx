import { StyleSheet, View } from 'react-native';
import type { FileAttachment } from '@/api/workouts/records';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { isWebAddress } from '@/lib/addresses';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { openLink } from '@/platform/links';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

function open(src: string): void {
  if (!isWebAddress(src)) return;
  if (config.openPdfInApp && src.endsWith('.pdf')) ReactNavigationActions.pdf_viewer({ src });
  else void openLink(src);
}

/** The card of an attached document. */
export function PdfView({ file: { title = '', data } }: { file: FileAttachment }) {
  return (
    <Card label={`${title}, PDF`} onPress={() => open(data.url)} style={styles.card}>
      <View style={styles.disc}>
        <Picture name="file" size={24} color={brand.colors.primary} />
      </View>
      <View style={styles.texts}>
        <Text variant="header" size={15}>
          {title}
        </Text>
        <Text color={brand.colors.light_text}>{`${strings('home.active_program.other')} PDF`}</Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginVertical: 10,
    marginHorizontal: 20,
    padding: 15,
    borderRadius: 20,
  },
  disc: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: brand.colors.page_background,
  },
  texts: { flex: 1, gap: 2 },
});

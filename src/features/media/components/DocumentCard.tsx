/*
 * Draws a pressable card with an icon, a title and a line for the kind of document. A press hands
 * the address to a helper, which picks between the app's own PDF screen and the system's link
 * opener. The card keeps no state: what it shows and opens comes from its props.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { config } from '@/config/config';
import { brand, type ImageName } from '@/config/style';
import { isWebAddress } from '@/lib/addresses';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { openLink } from '@/platform/links';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

function open(src: string): void {
  // With an address that fails this check, a press does nothing and shows no message.
  if (!isWebAddress(src)) return;
  // The ending is compared exactly: a.pdf can open in the app, while a.PDF and a.pdf?x=1 go to the
  // link opener even when the setting is on.
  if (config.openPdfInApp && src.endsWith('.pdf')) ReactNavigationActions.pdf_viewer({ src });
  else void openLink(src);
}

interface Props {
  title: string;
  /** What kind of document it is. */
  kind: string;
  url: string;
  icon?: ImageName;
  style?: StyleProp<ViewStyle>;
}

/** A document, which opens in the app or in the system's reader. */
export function DocumentCard({ title, kind, url, icon = 'file', style }: Props) {
  return (
    <Card label={joinTexts([title, kind])} onPress={() => open(url)} style={[styles.card, style]}>
      <View style={styles.picture}>
        <Picture name={icon} size={28} color={brand.colors.primary} />
      </View>
      <View style={styles.texts}>
        <Text variant="h7" numberOfLines={2}>
          {title}
        </Text>
        <Text variant="smallBody" color={brand.colors.light_text}>
          {kind}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: brand.pictureRadius,
    backgroundColor: brand.colors.tint,
  },
  texts: { flex: 1, gap: 4 },
});

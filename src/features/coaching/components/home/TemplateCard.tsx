import { StyleSheet, View } from 'react-native';
import type { ProgramTemplate } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { formatDuration } from '@/i18n/times';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { openTemplate } from '../../templateFacts';

interface Props {
  item: ProgramTemplate;
  width: number;
  height: number;
}

export function TemplateCard({ item, width, height }: Props) {
  const { title, header_url, duration } = item.template;
  const length = formatDuration(duration);
  return (
    <Touchable
      label={joinTexts([title, length])}
      pressedOpacity={0.8}
      onPress={() => openTemplate(item)}
      style={[styles.card, { width, height }]}
    >
      <RemotePicture uri={header_url} style={styles.cover} />
      <View style={[styles.cover, styles.veil]} />
      <Text variant="h7" size={14} onPicture numberOfLines={2}>
        {title}
      </Text>
      {length ? (
        <View style={styles.length}>
          <Picture name="tiny_clock" size={14} color="white" />
          <Text variant="tabText" onPicture>
            {length}
          </Text>
        </View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.pictureCard, justifyContent: 'flex-end', gap: 4, padding: 12 },
  cover: { ...StyleSheet.absoluteFill, borderRadius: brand.styles.pictureCard.borderRadius },
  veil: { backgroundColor: '#00000066' },
  length: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

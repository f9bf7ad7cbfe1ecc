import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

interface Props {
  label: string;
  title: string;
  picture?: string | null;
  /** Under the title: a text is cut to one line. */
  children?: ReactNode;
  /** Lies over the card's corner. */
  badge?: ReactNode;
  onPress: () => void;
}

/** A workout, test, text or task as a card with its picture. */
export function ThumbnailCard({ label, title, picture, children, badge, onPress }: Props) {
  return (
    <Card label={label} onPress={onPress} style={styles.card}>
      <RemotePicture uri={picture} style={styles.picture} />
      <View style={styles.texts}>
        <Text variant="h7" numberOfLines={2}>
          {title}
        </Text>
        {typeof children === 'string' ? (
          <Text variant="smallBody" color={brand.colors.light_text} numberOfLines={1}>
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
      {badge}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 70, height: 70, borderRadius: brand.pictureRadius, backgroundColor: brand.colors.tint },
  texts: { flex: 1, gap: 4 },
});

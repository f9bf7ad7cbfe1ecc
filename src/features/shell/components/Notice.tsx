import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  icon: ImageName;
  title?: string;
  text: string;
  /** The ways on. */
  children?: ReactNode;
}

/** A whole page that says one thing. */
export function Notice({ icon, title, text, children }: Props) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.halo}>
        <View style={styles.disc}>
          <Picture name={icon} size={40} color={brand.colors.primary} />
        </View>
      </View>
      {title ? (
        <Text role="heading" variant="h2" align="center">
          {title}
        </Text>
      ) : null}
      <Text variant="large_body" align="center" color={title ? brand.colors.light_text : undefined} style={styles.text}>
        {text}
      </Text>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: brand.colors.page_background },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 64,
  },
  halo: { padding: 18, marginBottom: 14, borderRadius: 64, backgroundColor: brand.colors.tint },
  disc: { padding: 22, borderRadius: 44, backgroundColor: brand.colors.container_background },
  text: { width: '100%', maxWidth: 360, marginBottom: 18, lineHeight: 23 },
});

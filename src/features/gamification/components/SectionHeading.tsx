import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';

interface Props {
  title: string;
  /** The way to the whole list. Leave it out when all of it is in view. */
  onSeeAll?: () => void;
  /** At the right. */
  children?: ReactNode;
}

export function SectionHeading({ title, onSeeAll, children }: Props) {
  return (
    <View style={styles.heading}>
      <Text role="heading" variant="h4" style={styles.title}>
        {title}
      </Text>
      {onSeeAll ? (
        <TextButton text={strings('gamification.see_all')} color={brand.colors.primary} onPress={onSeeAll} />
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { flex: 1 },
});

import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '@/ui/buttons/TextButton';
import { TitleRow } from '@/ui/layout/TitleRow';

interface Props {
  title: string;
  /** The way to the whole list. Leave it out when all of it is in view. */
  onSeeAll?: () => void;
  /** At the right. */
  children?: ReactNode;
}

export function SectionHeading({ title, onSeeAll, children }: Props) {
  return (
    <TitleRow title={title} style={styles.heading}>
      {onSeeAll ? (
        <TextButton
          text={strings('gamification.see_all')}
          color={brand.colors.primary}
          style={styles.all}
          onPress={onSeeAll}
        />
      ) : null}
      {children}
    </TitleRow>
  );
}

const styles = StyleSheet.create({
  heading: { minHeight: 28, marginTop: 4, paddingHorizontal: 16 },
  // So that its touch area makes no heading higher than another.
  all: { marginVertical: -4 },
});

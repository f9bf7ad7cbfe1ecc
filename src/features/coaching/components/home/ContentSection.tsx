import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { TextButton } from '@/ui/buttons/TextButton';
import { Section } from '@/ui/layout/Section';
import { CountHeading } from '../CountHeading';

interface Props {
  title: string;
  count: number;
  /** At the heading's right. It has an arrow if it opens a page. */
  button?: { text: string; showArrow?: boolean; onPress: () => void } | false;
  children?: ReactNode;
}

/** A part of what a program holds, with how much there is of it. */
export const ContentSection = ({ title, count, button, children }: Props) => (
  <Section>
    <View style={styles.heading}>
      <CountHeading title={title} count={count} style={styles.title} />
      {button ? <TextButton {...button} color={brand.colors.primary} /> : null}
    </View>
    {children}
  </Section>
);

const styles = StyleSheet.create({
  heading: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});

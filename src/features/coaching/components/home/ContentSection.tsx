import type { ReactNode } from 'react';
import { brand } from '@/config/style';
import { TextButton } from '@/ui/buttons/TextButton';
import { Section } from '@/ui/layout/Section';
import { TitleRow } from '@/ui/layout/TitleRow';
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
    <TitleRow title={<CountHeading title={title} count={count} />}>
      {button ? <TextButton {...button} color={brand.colors.primary} /> : null}
    </TitleRow>
    {children}
  </Section>
);

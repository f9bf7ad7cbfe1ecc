import type { ReactNode } from 'react';
import { brand } from '@/config/style';
import { FormScreen } from '@/ui/layout/FormScreen';

interface Props {
  title: string;
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of the pages about connected services. */
export const ConnectionPage = (props: Props) => <FormScreen {...props} height={brand.barHeight} />;

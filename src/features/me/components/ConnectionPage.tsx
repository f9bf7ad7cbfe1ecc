import type { ReactNode } from 'react';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { FormScreen } from '@/ui/layout/FormScreen';

interface Props {
  title: string;
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of the pages about connected services. */
export const ConnectionPage = (props: Props) => <FormScreen {...props} height={isWL(FENDRA) ? 64 : 44} />;

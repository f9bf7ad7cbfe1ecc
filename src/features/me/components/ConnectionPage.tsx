/*
 * Lays a page's content in a form screen and covers it while it saves.
 */
import type { ReactNode } from 'react';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { FormScreen } from '@/ui/layout/FormScreen';

interface Props {
  title: string;
  footer?: ReactNode;
  /**
   * Not passed on to FormScreen. The form stays mounted under the cover.
   */
  saving?: boolean;
  children: ReactNode;
}

/** The frame of the pages about connected services. */
export const ConnectionPage = ({ saving, ...props }: Props) => (
  <>
    <FormScreen {...props} background={brand.colors.page_background} />
    {saving ? <BusyCover title={strings('saving')} /> : null}
  </>
);

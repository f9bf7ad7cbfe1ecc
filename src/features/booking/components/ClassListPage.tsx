import type { ReactNode } from 'react';
import { brand } from '@/config/style';
import { NavBar } from '@/ui/bars/NavBar';
import { Screen } from '@/ui/layout/Screen';
import { filterItem } from './filterItem';

interface Props {
  title: string;
  /** How many kinds of filter are in use. */
  filterCount: number;
  openFilter: () => void;
  /** A `ClassCalendar`. */
  children: ReactNode;
}

/** A pushed screen with a list of classes, and the way to its filter. */
export function ClassListPage({ title, filterCount, openFilter, children }: Props) {
  return (
    <Screen edges={['top']}>
      <NavBar
        hideBack={false}
        title={title}
        items={[filterItem(filterCount, openFilter)]}
        containerStyle={{ backgroundColor: brand.colors.container_background }}
      />
      {children}
    </Screen>
  );
}

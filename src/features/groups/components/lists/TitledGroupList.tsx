/*
 * Puts a titled bar above a grid of groups and leaves the loading and paging to the caller's list
 * props.
 */
import type { ComponentProps } from 'react';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { GroupGrid } from './GroupGrid';

interface Props extends ComponentProps<typeof GroupGrid> {
  title: string;
}

/** A whole screen of groups, page by page. */
export function TitledGroupList({ title, ...list }: Props) {
  // The text for an empty list comes before the spread, so a caller can give its own.
  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar title={title} />
      <GroupGrid empty={{ icon: 'tabbar_social', text: strings('social.discovery_no_groups') }} {...list} />
    </Screen>
  );
}

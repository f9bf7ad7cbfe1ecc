/*
 * Gives `SectionList` the same states, foot room and keyboard handling as `List`, through the same
 * helpers. It differs in how it judges whether there is content and in drawing a heading for each
 * section.
 */
import type { Ref } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import { useKeyboardInsets } from '../layout/useKeyboardInsets';
import { useRoomAtFoot } from '../layout/useRoomAtFoot';
import { type ListStates, listBehaviour, type Managed } from './listBehaviour';
import { SectionHeader } from './SectionHeader';
import { useListPlace } from './useListPlace';

interface Props<Item, Section> extends Omit<SectionListProps<Item, Section>, Managed>, ListStates {
  keyExtractor: (item: Item, index: number) => string;
  ref?: Ref<SectionList<Item, Section>>;
}

/** A `List` in sections. Each is headed by its `title`, unless `renderSectionHeader` draws something else. */
export function SectionedList<Item, Section extends { title?: string }>({ ref, ...props }: Props<Item, Section>) {
  const contentContainerStyle = useRoomAtFoot(props.contentContainerStyle);
  // Sections are counted, not their items: a single section with empty `data` still counts as
  // content, so callers must leave out empty sections if the list is to count as empty.
  const behaviour = listBehaviour({ ...props, contentContainerStyle }, props.sections.length > 0, useKeyboardInsets());
  const list = useListPlace(ref);
  // The two props before the spread are defaults that `behaviour` can replace. The ref comes after
  // it, so the one from `useListPlace` is always used.
  return (
    <SectionList<Item, Section>
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section }) => (section.title ? <SectionHeader title={section.title} /> : null)}
      {...behaviour}
      ref={list}
    />
  );
}

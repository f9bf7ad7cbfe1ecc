/*
 * Lists a program's files and templates in one section for each kind that has entries. The kinds
 * run in the order of `addOnKinds`, or there is just the one asked for, and `entriesOf` picks what
 * belongs to each. Rows are told apart by whether they have a `url`, which only files are expected
 * to carry.
 */
import { StyleSheet } from 'react-native';
import type { ActiveProgramRecord, ProgramFile, ProgramTemplate } from '@/api/coaching/records';
import { SectionedList } from '@/ui/lists/SectionedList';
import { type AddOnKind, addOnKinds, addOnTitle, entriesOf } from '../addOns';
import { CountHeading } from './CountHeading';
import { ProgramFileCard } from './ProgramFileCard';
import { TemplateRow } from './TemplateRow';

interface Props {
  product: ActiveProgramRecord;
  /** Only this kind. */
  type?: AddOnKind;
}

type Item = ProgramFile | ProgramTemplate;

/**
 * A template can come up more than once under the same id, so its index is part of the key.
 */
const keyOf = (item: Item, index: number) => ('url' in item ? item.url : `${item.template.template_id} ${index}`);

/** What comes with a program besides its plan, by kind. */
export function CoachProductExtras({ product, type }: Props) {
  const sections = (type ? [type] : addOnKinds)
    .map((kind) => {
      // One of the two is always empty, as a kind holds either files or templates, so joining them
      // mixes nothing.
      const { files, templates } = entriesOf(product, kind);
      return { kind, data: [...files, ...templates] };
    })
    .filter(({ data }) => data.length > 0);
  // The count in a heading is that of its own section, and empty sections are gone by now, so it
  // is never 0.
  return (
    <SectionedList<Item, (typeof sections)[number] & { title?: string }>
      sections={sections}
      keyExtractor={keyOf}
      renderSectionHeader={({ section: { kind, data } }) => (
        <CountHeading title={addOnTitle(kind)} count={data.length} style={styles.heading} />
      )}
      renderItem={({ item }) => ('url' in item ? <ProgramFileCard file={item} /> : <TemplateRow item={item} />)}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16, paddingTop: 4, paddingBottom: 32 },
  heading: { marginTop: 12 },
});

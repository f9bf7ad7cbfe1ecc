/*
 * Draws rows of challenges in sections, choosing the right card for each row. Callers supply the
 * sections and the list's states, while keys and drawing are settled here for all of them.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { SectionedList } from '@/ui/lists/SectionedList';
import { isCompany, type ListedRow, TEASER } from '../../listRows';
import { ChallengeListItem } from '../cards/ChallengeListItem';
import { CompanyChallengeCard } from '../cards/CompanyChallengeCard';
import { Teaser } from './Teaser';

interface Section {
  title?: string;
  data: ListedRow[];
}

/**
 * The two omitted props are set below, so callers cannot pass them.
 */
export interface ChallengeSectionsProps
  extends Omit<ComponentProps<typeof SectionedList<ListedRow, Section>>, 'keyExtractor' | 'renderItem'> {
  /** Nothing shows before all can. */
  isWhole: boolean;
}

/**
 * The teaser is tested for first, because it is a marker and not a challenge. The key needs the
 * same test, as the marker has no id to take.
 */
function drawRow({ item }: { item: ListedRow }) {
  if (item === TEASER) return <Teaser />;
  return isCompany(item) ? <CompanyChallengeCard challenge={item} /> : <ChallengeListItem challenge={item} />;
}

/** Challenges under their headings. A section without any is left out. */
export const ChallengeSections = ({ sections, isWhole, ...states }: ChallengeSectionsProps) => (
  <SectionedList
    {...states}
    sections={sections.filter(({ data }) => isWhole && data.length > 0)}
    keyExtractor={(row) => (row === TEASER ? row : `${row.id}`)}
    renderItem={drawRow}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({ content: { paddingBottom: 80 } });

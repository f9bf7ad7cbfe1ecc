/*
 * Loads the letter of an order and lets the caller draw it inside a scrolling body. The title bar
 * stays in place through all states, and below it come the letter, the loading note, the failure
 * or the empty note.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GET_LETTER } from '@/api/letters/documents';
import { type LetterRecord, letterShape } from '@/api/letters/records';
import { useGraphql } from '@/features/common/useGraphql';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';

interface Props {
  title: string;
  /** The program that the letter goes with. */
  orderId: number;
  /**
   * A function, because the letter exists only after loading; it is not called without one.
   */
  children: (letter: LetterRecord) => ReactNode;
}

/**
 * `tabIndex` 0 lets the keyboard focus the text, to scroll it.
 */
export const LetterBody = ({ children }: { children: ReactNode }) => (
  <RefreshableScrollView tabIndex={0} contentContainerStyle={styles.page}>
    {children}
  </RefreshableScrollView>
);

/** A page about one letter, which it loads. */
export function LetterPage({ title, orderId, children }: Props) {
  const { result, loading, failed, onRefresh } = useGraphql(GET_LETTER, { variables: { orderId }, shape: letterShape });
  // A letter that is still held stays on the page when a reload fails, as the failed state shows
  // only without one. The empty note needs a result, so it does not show before the first answer.
  const letter = result?.getLetter;
  return (
    <Screen edges={['top']}>
      <TopBar title={title} />
      {letter ? <LetterBody>{children(letter)}</LetterBody> : null}
      {loading ? <LoadingState text={strings('letter.loading')} /> : null}
      {failed && !letter ? <FailedState onRetry={onRefresh} /> : null}
      {result && !letter && !failed ? <EmptyState icon="mail" title={strings('letter.no_letter')} /> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, paddingBottom: 32 },
});

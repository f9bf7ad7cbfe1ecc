/*
 * Shows the entry that the owner's currentPage points at and reports steps back and onwards,
 * without turning the page itself. The owner may thus hold a step back, for instance with an
 * error, which scrolls the page in view to its top. Pages exist for all entries, but only those
 * beside the current one have content.
 */
import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SurveyItem, SurveyRecord } from '@/api/surveys/records';
import { strings } from '@/i18n/strings';
import { singleTap } from '@/platform/singleTap';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { PageFooter } from '@/ui/layout/PageFooter';
import { Pager } from '@/ui/layout/Pager';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { SurveyScreen } from './SurveyScreen';

interface Props {
  record: SurveyRecord;
  drawQuestion: (item: SurveyItem, index: number) => ReactElement;
  /** Counted from 1. */
  currentPage: number;
  sending?: boolean;
  /** Of the page in view. */
  error?: object | null;
  onPrevious: () => void;
  /**
   * Is told whether the step was taken from the last page, where it means sending.
   */
  onNext: (isLast: boolean) => void;
}

/** A questionnaire with a page for each question. */
export function SurveyPages({ record, drawQuestion, currentPage, sending, error, onPrevious, onNext }: Props) {
  // Set only on the current page's scroll view, so it moves along with the page.
  const pageInView = useRef<ScrollView>(null);
  const reducedMotion = useReducedMotion();
  // What is wrong stands above the question, and the member may have come to its end.
  const showError = useEffectEvent(() => pageInView.current?.scrollTo({ y: 0, animated: !reducedMotion }));
  // Runs for each new error object, even one with the same text, so a second failed attempt
  // scrolls up again. Going through the effect event keeps a change of the motion setting from
  // scrolling by itself.
  useEffect(() => {
    if (error) showError();
  }, [error]);

  // Titles are entries too, so each takes a page and counts here. On page 3 of 10 the pager stands
  // at index 2, pages 2 to 4 are drawn, and the button still says next.
  const isLast = currentPage === record.values.length;
  return (
    <SurveyScreen title={record.title} sending={sending}>
      <Pager
        index={currentPage - 1}
        pages={record.values.map((item, index) => (
          <ScrollView
            key={`${item.id} ${index}`}
            ref={index === currentPage - 1 ? pageInView : undefined}
            contentContainerStyle={styles.page}
          >
            {/* Only those that the next step can show: there may be a hundred. */}
            {Math.abs(index + 1 - currentPage) <= 1 ? drawQuestion(item, index) : null}
          </ScrollView>
        ))}
      />
      <PageFooter>
        <View style={styles.steps}>
          <GradientButton
            text={strings('lifo.prev')}
            size="large_flex"
            colorPreset="light_with_border"
            disabled={currentPage === 1}
            onPress={onPrevious}
          />
          <GradientButton
            text={strings(isLast ? 'lifo.send' : 'lifo.next')}
            size="large_flex"
            colorPreset="primary"
            onPress={singleTap(() => onNext(isLast))}
          />
        </View>
      </PageFooter>
    </SurveyScreen>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 20 },
  steps: { flexDirection: 'row', gap: 12 },
});

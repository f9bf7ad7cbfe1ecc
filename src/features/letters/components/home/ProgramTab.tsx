/*
 * Builds the page of one program. useSchedule gives a single view of the item, which feeds the bar
 * of weeks, the tasks and the letter card, so a week chosen in the bar changes the tasks under it.
 * ProgramTab fixes the order of the sections, and `kinds` fills the places where a course and a
 * program with a letter differ.
 */
import type { ReactNode } from 'react';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { strings } from '@/i18n/strings';
import { FadingHeaderPage } from '@/ui/headers/FadingHeaderPage';
import { Card } from '@/ui/layout/Card';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { Text } from '@/ui/text/Text';
import { isCourse } from '../../schedule';
import { type ProgramView, useSchedule } from '../../useSchedule';
import { ChatTeaser } from './ChatTeaser';
import { CoachRow } from './CoachRow';
import { Heading } from './Heading';
import { LetterCard } from './LetterCard';
import { OtherRows } from './OtherRows';
import { QuestionsCard } from './QuestionsCard';
import { StepBar } from './StepBar';
import { Tasks } from './Tasks';
import { WeekBar } from './WeekBar';

interface Kind {
  /**
   * Drawn before the tasks. It gets no view, so it can depend on the record alone.
   */
  above: (program: ActiveProgramRecord) => ReactNode;
  /**
   * Tasks places it, and only when the entries are there and not empty.
   */
  bar: (view: ProgramView) => ReactNode;
  /**
   * Left out for a program with a letter, so its task cards bear no check.
   */
  marksDone?: boolean;
  below: (program: ActiveProgramRecord, view: ProgramView) => ReactNode;
  foot?: () => ReactNode;
}

/** What sets a program with a letter apart from a course. */
const kinds: Record<'program' | 'course', Kind> = {
  program: {
    above: ({ coach, coach_chat }) => (
      <>
        <Card>
          <Text>{strings('letters_home.intro')}</Text>
        </Card>
        {coach && coach_chat ? <CoachRow coach={coach} hasChat /> : null}
      </>
    ),
    bar: (view) => <StepBar {...view} />,
    below: ({ id }, view) => (
      <>
        <Heading text={strings('home.letters')} />
        <LetterCard programId={id} view={view} />
      </>
    ),
    foot: () => <QuestionsCard />,
  },
  course: {
    // The coach of a course is shown even without a chat, and only the first instruction is used.
    // With a chat, the teaser under the tasks leads to it.
    above: ({ coach, instructions = [] }) =>
      coach ? <CoachRow coach={coach} instruction={instructions[0]?.text} /> : null,
    bar: (view) => <WeekBar {...view} />,
    marksDone: true,
    below: ({ coach, coach_chat }) => (coach && coach_chat ? <ChatTeaser coach={coach} /> : null),
  },
};

/** A program of the member: its coach, its weeks and what there is to do in them. */
export function ProgramTab({ item }: { item: HubProgramItem }) {
  const view = useSchedule(item);
  const { program, page } = view;
  // All that follows needs the record. Once it is there, a page that fails to refresh no longer
  // replaces the content with the failure.
  if (!program) return page.failed ? <FailedState onRetry={page.onRefresh} /> : <LoadingState height={320} />;

  const kind = kinds[isCourse(item) ? 'course' : 'program'];
  return (
    <FadingHeaderPage title={program.product} picture={program.header_image} topic={view.written && view.opening}>
      {kind.above(program)}
      <Heading text={strings('home.tasks')} />
      <Tasks view={view} bar={kind.bar(view)} marksDone={kind.marksDone} />
      {kind.below(program, view)}
      <OtherRows program={program} />
      {kind.foot?.()}
    </FadingHeaderPage>
  );
}

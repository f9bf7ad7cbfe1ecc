import type { ReactNode } from 'react';
import { brand } from '@/config/style';
import { entryKey } from '@/features/calendar/entries';
import { strings } from '@/i18n/strings';
import { Card } from '@/ui/layout/Card';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { LongRows } from '@/ui/lists/LongRows';
import { Text } from '@/ui/text/Text';
import type { ProgramView } from '../../useSchedule';
import { TaskCard } from './TaskCard';

/** Of the weeks and a few tasks: what follows starts out of sight, and nobody sees it pushed. */
const LIKELY_HEIGHT = 400;

interface Props {
  view: ProgramView;
  /** The weeks to choose from. */
  bar: ReactNode;
  marksDone?: boolean;
}

/** The weeks of the program, and what there is to do in the chosen one. */
export function Tasks({ view: { entries, tasks, weeks, week }, bar, marksDone }: Props) {
  if (!entries)
    return tasks.failed ? <FailedState compact onRetry={tasks.onRefresh} /> : <LoadingState height={LIKELY_HEIGHT} />;
  const chosen = weeks[week] ?? [];
  return (
    <>
      {entries.length > 0 ? bar : null}
      {chosen.length > 0 ? (
        <LongRows
          items={chosen}
          renderRow={(entry, index) => <TaskCard key={entryKey(entry, index)} entry={entry} marksDone={marksDone} />}
        />
      ) : (
        <Card>
          <Text align="center" color={brand.colors.light_text}>
            {strings('home.no_tasks')}
          </Text>
        </Card>
      )}
    </>
  );
}

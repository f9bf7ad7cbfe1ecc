/*
 * Lists further places that belong to a program under one heading: a row for its files and a row
 * for its group. Each row appears only if the record has what it leads to.
 */
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { strings } from '@/i18n/strings';
import { textOf } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { ListRow } from '@/ui/lists/ListRow';
import { RowsCard } from '@/ui/lists/RowsCard';
import { Heading } from './Heading';

/** The program's files and its group, if it has any. */
export function OtherRows({ program }: { program: ActiveProgramRecord }) {
  const { files = [], social_group: group } = program;
  // Without this the heading would stand over an empty card. A `files` that is undefined counts as
  // an empty list.
  if (files.length === 0 && !group) return null;
  return (
    <>
      <Heading text={strings('home.other')} />
      <RowsCard>
        {files.length > 0 ? (
          <ListRow
            icon="workouts"
            title={strings('home.toolbox')}
            onPress={() => ReactNavigationActions.active_program_files({ product: program })}
          />
        ) : null}
        {group ? (
          <ListRow icon="account" title={textOf(group.name)} onPress={() => ReactNavigationActions.group({ group })} />
        ) : null}
      </RowsCard>
    </>
  );
}

/*
 * Lists a challenge's teams in pages beneath a picker of divisions. The picker sets `chosen`,
 * which selects other rows in the store and goes along with each request for more. The divisions
 * are loaded apart from the teams, just to fill the picker.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import { strings } from '@/i18n/strings';
import { challengeSections, challengeTeams, rowsOf, selectRows } from '@/store/challenges/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FormInput } from '@/ui/fields/FormInput';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { useRows } from '../../useRows';
import { ChallengeTeamView, type RowLook } from './rows';

interface Props extends RowLook {
  challenge: ChallengeRecord;
  /** The division whose teams show at first, and again as "Show all". */
  sectionId?: number;
}

/** The teams in their order, of which a division can be picked. */
export function ChallengeTeamsView({ challenge, sectionId, ...look }: Props) {
  const { id } = challenge;
  const dispatch = useAppDispatch();
  // The prop only gives the first value. A later change of `sectionId` on a mounted view leaves
  // the choice as it is.
  const [chosen, setChosen] = useState(sectionId);
  // Neither loading nor failure of the divisions shows here; while the store has none, the picker
  // offers just its first entry.
  useLoad(() => dispatch(challengeSections(id)), id);
  const sections = useAppSelector(selectRows(rowsOf.sections(id))).rows;
  // `chosen` must go into both the key and the request, or one division's teams would be stored
  // and shown as another's.
  const rows = useRows(rowsOf.teams(id, chosen), (offset) => challengeTeams(id, offset, chosen));
  const all = { id: sectionId, value: 0, title: strings('home.show_all') };
  return (
    <List
      {...rows}
      keyExtractor={(team) => String(team.id)}
      renderItem={({ item }) => <ChallengeTeamView {...look} result={item} challenge={challenge} />}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={
        <FormInput
          mode="picker"
          placeholder={strings('challenges.sections_tab')}
          pickerValues={[
            all,
            ...sections.map((section) => ({ id: section.id, value: section.id, title: section.name })),
          ]}
          onConfirm={setChosen}
          containerStyle={styles.picker}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ picker: { padding: 16 } });

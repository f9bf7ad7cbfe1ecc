import { demoEntryIds as ids } from '../../sandbox/diary/demoIds';
import type { TourRow } from '../types';

export const diary: TourRow[] = [
  {
    name: 'diary-edit-weight',
    edition: 'pelno',
    route: 'weightNotation',
    params: { id: ids.weight },
    shows: 'Weight (kg)',
  },
  { name: 'diary-edit-steps', edition: 'fendra', route: 'stepsNotation', shows: 'Edit steps' },
  {
    name: 'diary-edit-feeling',
    edition: 'pelno',
    route: 'formNotation',
    params: { id: ids.feeling },
    shows: 'How are you feeling',
  },
  {
    name: 'diary-edit-injury',
    edition: 'pelno',
    route: 'injuryNotation',
    params: { id: ids.injury },
    shows: 'Illness',
  },
  { name: 'diary-edit-rest', edition: 'marvo', route: 'injuryNotation', shows: 'Rest' },
  {
    name: 'diary-edit-rank',
    edition: 'vollaro',
    route: 'rankNotation',
    params: { id: ids.padelrank },
    shows: 'Ranking: 4.5',
  },
];

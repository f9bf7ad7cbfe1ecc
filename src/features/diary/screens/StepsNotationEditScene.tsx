/*
 * Sets up the shared value editor for a day's steps, with a pad for whole numbers, and on saving
 * adds the typed steps to the other fields of the entry.
 */
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { getSteps_noState, saveSteps_noState } from '@/store/diary/entry/notes';
import { ValueEditor } from '../components/editors/ValueEditor';

export function StepsNotationEditScene({ route }: ScreenProps<'stepsNotation'>) {
  return (
    <ValueEditor
      params={route.params}
      title={strings('edit_steps')}
      label={strings('home.step_notation_title')}
      saveText={strings('save_steps')}
      picture="steps_background"
      icon="steps"
      pad="number-pad"
      load={getSteps_noState}
      save={(steps, entry) => saveSteps_noState({ ...entry, steps })}
    />
  );
}

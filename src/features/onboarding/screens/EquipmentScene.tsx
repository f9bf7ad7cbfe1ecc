/*
 * Lets the member pick equipment from a searchable list of the loaded prerequisites. The picks are
 * kept in local state, which `SearchedChoices` updates, and reach the store when `next` runs, just
 * before the interests open.
 */
import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { unescapeString } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserInput } from '@/store/onboarding/actions';
import { Scene } from '../components/Scene';
import { SearchedChoices } from '../components/SearchedChoices';
import { selectOnboarding } from '../questionnaire';

export function EquipmentScene() {
  const dispatch = useAppDispatch();
  const { totalSteps, filtrations, userInput } = useAppSelector(selectOnboarding);
  // The store is read for the starting value only. Picks made here are gone if the screen is left
  // by another way than `next`.
  const [equipment, setEquipment] = useState(userInput.equipment ?? []);

  const next = () => {
    dispatch(setUserInput('equipment', equipment));
    ReactNavigationActions.interests();
  };

  return (
    <Scene
      step={totalSteps === 8 ? 7 : 6}
      title={strings('onboarding.equipment.heading')}
      paragraph={strings('onboarding.equipment.paragraph')}
      onPress={next}
    >
      <SearchedChoices
        topic="equipment"
        options={filtrations.prerequisites ?? []}
        chosen={equipment}
        onChange={setEquipment}
        textOf={({ name }) => name}
        labelOf={({ name }) => unescapeString(name)}
      />
    </Scene>
  );
}

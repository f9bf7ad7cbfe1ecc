/*
 * Offers the chain's gyms as filter choices, with the home gym as the usual one.
 */
import { useChainGyms } from '../chain/useChainGyms';
import { ChainFilterPicker } from '../components/ChainFilterPicker';

export function FendraFilterGymScene() {
  const { gyms, homeGym, states } = useChainGyms();
  return <ChainFilterPicker {...states} kind="gym" choices={gyms} usual={homeGym} />;
}

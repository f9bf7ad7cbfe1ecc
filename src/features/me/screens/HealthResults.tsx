/*
 * Takes the health profile from the user profile in the store and hands it to the scene.
 */
import { useAppSelector } from '@/store/hooks';
import { HealthResultsScene } from '../components/HealthResultsScene';

/** The member's latest lifestyle profile. */
export function HealthResults() {
  const { healthprofile } = useAppSelector(({ home }) => home.userProfile.user);
  return <HealthResultsScene healthProfile={healthprofile} />;
}

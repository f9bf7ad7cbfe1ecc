import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { PerformWorkoutListScene } from '@/features/player/screens/PerformWorkoutListScene';
import type { RouteParams, ScreenProps } from '@/navigation/types';

/** The player, taken some way into a workout by `steps`, which run once it has started. */
export const playerPage = (params: RouteParams['performWorkoutList'], steps: () => void) =>
  function PlayerPage() {
    const navigation = useNavigation<ScreenProps<'performWorkoutList'>['navigation']>();
    useEffect(() => steps(), []);
    return (
      <PerformWorkoutListScene route={{ key: 'player', name: 'performWorkoutList', params }} {...{ navigation }} />
    );
  };

import { loadAchievements } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** The member's achievements, loaded at each return to the screen, with the states of a list. */
export function useAchievements() {
  const dispatch = useAppDispatch();
  const achievements = useAppSelector((state) => state.home.achievements);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(loadAchievements()));
  useReturn(onRefresh);
  return { achievements, loading: loading && achievements.length === 0, failed, onRefresh };
}

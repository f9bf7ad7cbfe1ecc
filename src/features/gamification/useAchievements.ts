import { useIsFocused } from '@react-navigation/native';
import { loadAchievements } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';

/** The member's achievements, loaded at each return to the screen, with the states of a list. */
export function useAchievements() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const achievements = useAppSelector((state) => state.home.achievements);
  const { loading, failed, onRefresh } = useLoad(isFocused ? () => dispatch(loadAchievements()) : null, isFocused);
  return { achievements, loading: loading && achievements.length === 0, failed, onRefresh };
}

import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { Id } from '@/navigation/route';
import { loadActiveCoachProduct } from '@/store/home/hub/activeProgram';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';

/** The program of a screen, as it was last seen and then as it stands. One that cannot be shown closes the screen. */
export function useProgram(id: Id) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const program = useAppSelector((state) => state.home.activePrograms[id]);
  const { result, failed, onRefresh } = useLoad(() => dispatch(loadActiveCoachProduct(id)), id);
  const isLost = failed && !program;

  useEffect(() => {
    if (isLost && navigation.isFocused()) navigation.goBack();
  }, [isLost, navigation]);

  return { program, loaded: result, failed, reload: onRefresh };
}

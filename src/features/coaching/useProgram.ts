import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Id } from '@/navigation/route';
import { loadActiveCoachProduct, lookAtProgram, tellProgramFailed } from '@/store/coaching/activeProgram';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** The program of a screen, as it was last seen and then as it stands. One that cannot be shown closes the screen. */
export function useProgram(id: Id) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const program = useAppSelector((state) => state.home.activePrograms[id]);
  const { result, failed, gone, onRefresh } = useLoad(() => dispatch(loadActiveCoachProduct(id)), id);
  useReturn(() => dispatch(lookAtProgram(id)));
  // The member may have left it on another phone since it was loaded.
  const isOver = useIsFocused() && !program && (gone || result !== undefined);
  useEffect(() => {
    if (isOver) navigation.goBack();
  }, [isOver, navigation]);

  // Who was elsewhere when it failed comes back to another try.
  const leave = useEffectEvent(() => {
    if (program || gone || !navigation.isFocused()) return;
    tellProgramFailed();
    navigation.goBack();
  });
  useEffect(() => void (failed && leave()), [failed]);

  return { program, loaded: result, failed, reload: onRefresh };
}

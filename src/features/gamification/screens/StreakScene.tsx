/*
 * Shows the streaks on a pushed page and tells them whether it was opened as a modal.
 */
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { StreaksView } from '../components/streaks/StreaksView';

export function StreakScene({ route }: ScreenProps<'streaks'>) {
  // The route may come without params, which counts as not modal.
  const isModal = route.params?.presentation === 'modal';
  return (
    <PushedPage title={strings('gamification.streak')} edges={['top']}>
      <StreaksView isModal={isModal} />
    </PushedPage>
  );
}

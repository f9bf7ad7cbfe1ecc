import { SocialPage } from '@/features/social/components/SocialPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { StreaksView } from '../components/streaks/StreaksView';

export function StreakScene({ route }: ScreenProps<'streaks'>) {
  const isModal = route.params?.presentation === 'modal';
  return (
    <SocialPage title={strings('gamification.streak')} isModal={isModal}>
      <StreaksView isModal={isModal} />
    </SocialPage>
  );
}

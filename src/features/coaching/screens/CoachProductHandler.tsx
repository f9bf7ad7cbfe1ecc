import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { SocialPage } from '@/features/social/components/SocialPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { setCurrentGroup } from '@/store/social/group/actions';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { IntegratedCoachProductScene } from '../components/IntegratedCoachProductScene';
import { LoadingProgram } from '../components/LoadingProgram';
import { MeetUp } from '../components/MeetUp';
import { leaveProgram, leaveTitle } from '../leaveProgram';
import { useProgram } from '../useProgram';

/** A coaching program of the member, with the group that follows it. */
export function CoachProductHandler({ route }: ScreenProps<'active_program'>) {
  const { id, isModal } = route.params;
  const dispatch = useAppDispatch();
  const { program, failed, reload } = useProgram(id);
  const group = program?.social_group;
  useOpenGroup(group?.id);

  if (!program) {
    return (
      <SocialPage isModal={isModal}>
        <LoadingProgram failed={failed} onRetry={reload} />
      </SocialPage>
    );
  }

  const title = leaveTitle(program.type);
  const menu = [{ title, action: () => void dispatch(leaveProgram(program, title)) }];
  const page = () => <IntegratedCoachProductScene program={program} primary />;
  const screens = group
    ? [
        { name: 'myCoaching', options: { title: strings('home.active_program.my_coaching') }, children: page },
        {
          name: 'meetUp',
          options: { title: strings('home.active_program.meet_up') },
          children: () => <MeetUp group={group} />,
        },
      ]
    : [{ name: 'Info', options: { title: strings('challenges.my_coaching') }, children: page }];

  return (
    <SocialPage title={program.product} isModal={isModal} menu={menu}>
      <TabNavigator screens={screens} />
    </SocialPage>
  );
}

/** The store holds the feed of one group, and what the member opens from here may be another's. */
function useOpenGroup(id: number | string | undefined) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && id) dispatch(setCurrentGroup({ id }));
  }, [dispatch, isFocused, id]);
}

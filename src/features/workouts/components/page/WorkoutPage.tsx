/*
 * Puts a workout's page together: a parallax header with the bar, the content below it, the
 * floating buttons and the dialog for sharing with friends. What the route's params bring is
 * preferred to the record for the title and the picture. From the same two sources it is worked
 * out whether the workout can be shared or planned. The menu and the handling of a plan's end are
 * left to hooks, which both receive `leave`.
 */
import { useState } from 'react';
import type { WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import type { WorkoutRouteParams } from '@/navigation/params/workouts';
import { isBusy } from '@/store/busy';
import { useAppSelector } from '@/store/hooks';
import { savingWorkout } from '@/store/logging/saving';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import type { BarButton } from '@/ui/bars/TopBarButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { GenericParallaxHeader } from '@/ui/headers/GenericParallaxHeader';
import { Screen } from '@/ui/layout/Screen';
import { useEndOfPlan } from '../../useEndOfPlan';
import { useWorkoutMenu } from '../../useWorkoutMenu';
import { FriendsList } from '../send/FriendsList';
import { WorkoutButtons } from './WorkoutButtons';
import { WorkoutContent } from './WorkoutContent';
import { WorkoutHeader } from './WorkoutHeader';

interface Props {
  workout: WorkoutTemplate;
  params: WorkoutRouteParams;
  leave: () => void;
  onPerformed: (result: WorkoutSaveResult) => void;
}

/**
 * The header's background gradient, passed along whether or not there is a picture.
 */
const { start, end } = brand.colors.gradients.header;

export function WorkoutPage({ workout, params, leave, onPerformed }: Props) {
  const [sharing, setSharing] = useState(false);
  // Covers the whole page while a workout is being saved to the log, which includes the planning
  // that the cover's text speaks of.
  const isSaving = useAppSelector((state) => isBusy(state, savingWorkout));
  useEndOfPlan(workout, leave);
  const menu = useWorkoutMenu(workout, params, leave);
  // The first name that is not empty wins: with no name in the params and an empty title, the
  // activity is shown. The operator || is needed here, as ?? would stop at an empty string.
  const title = shownName(params.workoutName || workout.title || workout.activity);
  // A plan that was made by hand has no template that a friend could get.
  const templateId = workout.template_id || (params.workoutTemplate ? undefined : params.templateId);
  // An empty headerImage falls back to the record's picture too. Without either, the header is
  // told so and moves its content down below the bar.
  const picture = params.headerImage || workout.header_url;
  // Put on the bar only when the workout has no coach info and a template id was found.
  // FriendsList gets that same id, so the dialog cannot be opened from here without one.
  const share: BarButton = { icon: 'share_grey', label: strings('social.share'), action: () => setSharing(true) };

  // Planning is offered only for a workout that has no date yet and was not opened from the store.
  return (
    <Screen edges={[]}>
      <FocusAwareStatusBar barStyle="light-content" />
      <GenericParallaxHeader
        title={title}
        titleContainerStyle={{ paddingHorizontal: 90 }}
        backgroundImage={picture}
        backgroundGradient={[start, end]}
        headerHeight={165}
        hideTabs
        renderNavBar={(isOnPhoto) => (
          <TopBar
            transparent
            displayBackPlate={isOnPhoto}
            menu={menu}
            buttons={workout.coachinfo || !templateId ? [] : [share]}
          />
        )}
        renderHeaderContent={() => <WorkoutHeader title={title} workout={workout} hasPicture={!!picture} />}
        renderContent={() => <WorkoutContent workout={workout} />}
      />
      <WorkoutButtons workout={workout} canPlan={!workout.date && !params.fromStore} onPerformed={onPerformed} />
      <FriendsList modalVisible={sharing} workoutId={templateId} onClose={() => setSharing(false)} />
      {isSaving ? <BusyCover title={strings('saving')} text={strings('workout.planning')} /> : null}
    </Screen>
  );
}

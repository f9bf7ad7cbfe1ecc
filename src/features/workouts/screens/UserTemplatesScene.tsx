/*
 * Puts the member's workouts and knowledge texts in tabs fed by a single hub load, and handles
 * what the lists hand back: an edited template or an item to share. `shared` holds that item and
 * decides between the friend sheet and a notice that it cannot be shared. One edition has no
 * knowledge tab, and only that edition mounts the friend sheet.
 */
import { useState } from 'react';
import type { HubItem } from '@/api/workouts/hubRecords';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { OnEdited } from '@/navigation/params/logging';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { isBusy } from '@/store/busy';
import { deletingFromLibrary } from '@/store/diary/deletes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { putWorkoutTemplateInState } from '@/store/player/actions';
import { loadHub } from '@/store/workouts/hub/actions';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { TopBar } from '@/ui/bars/TopBar';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { MessageDialog } from '@/ui/feedback/MessageDialog';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Picture } from '@/ui/Picture';
import { KnowledgeList } from '../components/hub/KnowledgeList';
import { WorkoutList } from '../components/hub/WorkoutList';
import { FriendsList } from '../components/send/FriendsList';

/** The member's library: their templates, the workouts that they have bought, and their knowledge texts. */
export function UserTemplatesScene() {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const hub = useLoad(() => dispatch(loadHub()));
  // After a failed load, coming back repeats it through `hub`, so that the lists' own state
  // follows the new attempt. Otherwise the hub is loaded again outside of it.
  useReturn(() => (hub.failed ? hub.onRefresh() : dispatch(loadHub(true))));
  // Read from the store, so the cover appears for a deletion whichever list began it.
  const deleting = useAppSelector((state) => isBusy(state, deletingFromLibrary));
  // An item with an `order_id` came with a purchase and leads to the notice; one without goes to
  // the friend sheet. Clearing this state closes either of them.
  const [shared, setShared] = useState<HubItem>();
  const stopSharing = () => setShared(undefined);

  // A saved edit ends the visit: the editor closes itself, and this screen goes with it.
  const onEdited: OnEdited = (template, hasLeft) => {
    // The callback can come without a template; then the state is left alone, but the lists below
    // are still loaded again.
    if (template) dispatch(putWorkoutTemplateInState(template));
    // `hasLeft` means there is nothing more to close here; closing regardless could take away
    // another page.
    if (!hasLeft) close();
    // Not awaited, as the member need not wait for the lists to be up to date.
    void dispatch(loadHub());
  };

  return (
    <Screen edges={['top']}>
      <TopBar title={strings('usertemplates.title')} />
      <TabNavigator
        screens={[
          {
            name: 'Workouts',
            options: { title: strings('home.tab_types.workouts') },
            // `setShared` is passed as it is: the item that the list shares becomes the state.
            children: () => <WorkoutList hub={hub} onEdited={onEdited} onShare={setShared} />,
          },
          !isWL(FENDRA) && {
            name: 'Knowledge',
            options: { title: strings('home.tab_types.knowledge') },
            children: () => <KnowledgeList hub={hub} />,
          },
        ]}
      />
      {isWL(FENDRA) ? (
        <FriendsList
          modalVisible={!!shared && !shared.order_id}
          workoutId={shared?.template_id}
          onClose={stopSharing}
        />
      ) : null}
      {shared?.order_id ? (
        <MessageDialog
          picture={<Picture name="info" size={24} color={brand.colors.primary} />}
          text={strings('workout.share_workout_unavailable')}
          onClose={stopSharing}
        />
      ) : null}
      {deleting ? <BusyCover title={strings('favorites.delete')} /> : null}
    </Screen>
  );
}

/*
 * Shows the detail page of a diary entry of nearly any kind. The notation hook turns the route's
 * parameters into an entry with its load functions; from that entry follow the title, picture,
 * menu, header and body. Two cases leave early: an entry of which only the id is known shows a
 * loading page, and a lifestyle test gets a screen of its own. Whose entry it is decides whether
 * there is a menu.
 */
import type { NotationType } from '@/api/diary/records';
import { QN } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { ImageName } from '@/config/style';
import { HealthResultsScene } from '@/features/me/components/HealthResultsScene';
import { ResumeButton } from '@/features/player/components/ResumeButton';
import { KeyboardWrapper } from '@/features/social/components/KeyboardWrapper';
import { useRequestedCommentInput } from '@/features/social/components/useCommentInput';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUnsent } from '@/store/player/performedWorkout';
import { selectUser } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { DetailPage } from '@/ui/layout/DetailPage';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
import { Notation } from '../components/bodies/Notation';
import { Header } from '../components/detail/Header';
import { entryMenu } from '../entryMenu';
import { entryTitle } from '../entryTitle';
import { isKnowledge, useNotation } from '../useNotation';

/**
 * Kinds without a line here fall through to the entry's own first image.
 */
const backdrops: Partial<Record<NotationType, ImageName>> = {
  weight: 'weight_background',
  steps: 'steps_background',
  feeling: 'feeling_background',
  injury: 'rest_background',
  measure: 'measure_background',
  padelrank: 'edit_ranks_background',
};

/**
 * The hooks stand above the early returns, since React needs them to run in the same order on each
 * render.
 */
export function NotationContainer({ route: { params } }: ScreenProps<'notation'>) {
  const { selectedDate, editMode, isModal, onDeleted } = params;
  const dispatch = useAppDispatch();
  const me = useAppSelector(selectUser);
  const { entry, onlyIdIsKnown, load, reload } = useNotation(params);
  const { keyboard, onRenderKeyboard } = useRequestedCommentInput();
  const { data } = entry;
  const workout = entry.type === 'workout' ? entry.data : undefined;
  // Gives undefined for anything but a workout, and then there is no resume button in the footer.
  const unsent = useAppSelector((state) => workout && selectUnsent(state, workout));

  if (onlyIdIsKnown) {
    return (
      <Screen style={isModal && { paddingTop: 8 }}>
        <TopBar />
        <LoadingState />
      </Screen>
    );
  }
  // This check has to wait for the one above, because it reads the entry's data.
  if (entry.type === 'test' && entry.data.is_lifestyletest) {
    return <HealthResultsScene healthProfile={entry.data.healthprofile} />;
  }

  // A notification or a list of comments names no owner; the entry itself does.
  const ownerId = entry.user?.id ?? (isKnowledge(data) ? undefined : data.user_id);
  // An entry without a known owner counts as the member's own. Knowledge items have no owner
  // either, which is why the menu below rules them out separately.
  const isFriend = ownerId !== undefined && ownerId !== me.id;
  // In the QN edition only entries from a course show their date; elsewhere all do except
  // knowledge items.
  const displayDate = isWL(QN) ? data.coachinfo?.type === 'course' : !isKnowledge(data);

  // The picture is chosen with || and not ??, so an empty address also moves on to the next
  // choice. The order is the entry's header, the backdrop of its kind, its first image, then the
  // general class picture.
  return (
    <KeyboardWrapper {...keyboard}>
      <DetailPage
        title={entryTitle(entry)}
        picture={data.header_url || backdrops[entry.type] || data.images?.[0]?.medium_url || 'class_background'}
        menu={isFriend || isKnowledge(data) ? [] : entryMenu(entry, { dispatch, editMode, load, reload, onDeleted })}
        header={<Header {...{ entry, isFriend, selectedDate, displayDate }} />}
        footer={unsent && <ResumeButton unsent={unsent} />}
      >
        <Notation
          entry={entry}
          user={entry.user ?? me}
          refreshItem={reload}
          {...{ isFriend, editMode, onRenderKeyboard }}
        />
      </DetailPage>
    </KeyboardWrapper>
  );
}

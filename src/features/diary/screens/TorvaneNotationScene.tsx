/*
 * Shows one Torvane activity with its figures, comment and images, and lets the member edit or
 * delete it. The route brings a copy of the activity, which is shown at once and then replaced by
 * the stored one. The page keeps its own copy in local state, so edits and reloads must go through
 * setData to be seen. The page is loaded again on opening, on return and after an edit.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { TorvaneData } from '@/api/diary/records';
import { MORVANTA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { showMessage } from '@/store/dialogs';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch } from '@/store/hooks';
import { getActivity_nostate } from '@/store/logging/torvane/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { DetailPage } from '@/ui/layout/DetailPage';
import { Screen } from '@/ui/layout/Screen';
import { CardSection } from '@/ui/layout/Section';
import { StatsCard } from '@/ui/layout/StatsCard';
import { EmptyState } from '@/ui/lists/EmptyState';
import { useReturn } from '@/ui/lists/useReturn';
import { ShortenedText } from '@/ui/text/ShortenedText';
import { Header } from '../components/detail/Header';
import { Images } from '../components/Images';
import { confirmDelete } from '../entryMenu';
import { torvaneStats } from '../figures';

/**
 * The given activity is only the first value of the state; a later change of this prop alone would
 * not show.
 */
function Activity({ given }: { given: TorvaneData }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [data, setData] = useState(given);

  // After a failure, what is on show stays, unless another phone has deleted it.
  const reload = async (quietly = false) => {
    // There are three outcomes. A record replaces what is shown, null means the activity is gone
    // and closes the page, and any other empty result, also that of an activity without an id,
    // changes nothing.
    const stored = given.id && (await dispatch(getActivity_nostate(given.id)));
    if (stored) setData(stored);
    // If the member has already moved on, neither the step back nor the message may follow.
    if (stored !== null || !navigation.isFocused()) return;
    navigation.goBack();
    if (!quietly) showMessage(strings('vdl.errors.title'), strings('errors.14'));
  };
  // A reload on return is quiet: a deleted activity closes the page without a message.
  useReturn(() => reload(true));
  // The effect event lets the effect below run once on mounting without listing reload, which is a
  // new function on each render. There, void keeps the promise from being returned, as React
  // expects a cleanup function or nothing.
  const open = useEffectEvent(() => reload());
  useEffect(() => void open(), []);

  const edit = () =>
    ReactNavigationActions.logTorvaneActivity({
      activity: data,
      // The edited fields are shown at once, and the reload then brings the stored version. The
      // diary is updated both without a date and for the date after the edit, which may be another
      // day than before.
      callback: (edited) => {
        setData({ ...data, ...edited });
        dispatch(updateNotations());
        dispatch(updateNotations(edited.date));
        void reload();
      },
    });
  // Only the MORVANTA edition says that there is no comment, in a lighter colour; elsewhere the
  // empty text leaves the whole section out.
  const comment = data.comment || (isWL(MORVANTA) ? strings('no_comments') : '');

  return (
    <DetailPage
      title={data.activity}
      picture={data.images?.[0]?.medium_url ?? data.header_url}
      menu={[
        { title: strings('notations.edit'), action: edit },
        { title: strings('notations.delete'), action: () => confirmDelete(dispatch, 'torvaneapp/notation', data) },
      ]}
      header={<Header entry={{ type: 'torvaneapp_notation', data }} />}
    >
      {isWL(MORVANTA) ? null : <StatsCard figures={torvaneStats(data)} />}
      {comment ? (
        <CardSection title={strings('comments')}>
          <ShortenedText text={comment} color={data.comment ? undefined : brand.colors.light_text} />
        </CardSection>
      ) : null}
      <Images images={data.images} />
    </DetailPage>
  );
}

/**
 * The key makes an activity with another id start with fresh state instead of keeping the former
 * one on show. Without an activity in the route there is nothing to load by, so a message stands
 * in its place.
 */
export function TorvaneNotationScene({ route }: ScreenProps<'torvaneAppNotation'>) {
  const given = route.params?.notation;
  if (given) return <Activity key={given.id} given={given} />;
  return (
    <Screen>
      <TopBar title={strings('error_load_notation')} />
      <EmptyState icon="warning" title={strings('error_load_notation_message')} />
    </Screen>
  );
}

/*
 * Edits the member's padel rank with a comment and a date. The entry editor keeps the draft, loads
 * a stored rank and runs the save, while the slider, comment box and date row each change their
 * own part of the draft. After a successful save, other parts of the store that depend on the rank
 * are loaded again.
 */
import { StyleSheet, View } from 'react-native';
import { settings } from '@/config/settings';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { Slider } from '@/platform/Slider';
import { notationsForDate } from '@/store/calendar/calendar';
import { getRank_noState, saveRank_noState } from '@/store/diary/entry/notes';
import { loadUser } from '@/store/user/actions';
import { CommentBox } from '@/ui/fields/CommentBox';
import { DateRow } from '@/ui/fields/DateRow';
import { InlineLink } from '@/ui/text/InlineLink';
import { Text } from '@/ui/text/Text';
import { EditorFrame } from '../components/editors/EditorFrame';
import { useEntryEditor } from '../useEntryEditor';

const explainLevels = () =>
  ReactNavigationActions.genericWebViewScene({
    title: strings('diary.current_ranking'),
    url: settings.padelLevelsUrl,
    hideBack: false,
  });

/**
 * Only the id and callback go on to the editor; the date from the route serves just as the
 * starting day of a new entry.
 */
export function RankNotationEditScene({ route: { params = {} } }: ScreenProps<'rankNotation'>) {
  const { id, callback } = params;
  const editor = useEntryEditor(
    { id, callback },
    {
      blank: () => ({ rank: 1, description: '', date: params.date ?? today() }),
      load: getRank_noState,
      // The stored entry says "comment" where the draft, and so the save, says "description".
      toDraft: ({ rank, comment, date }) => ({ rank, description: comment ?? '', date }),
      // The save is a thunk, so that it can dispatch more than one action. The reloads run only
      // when something was saved and are not awaited, so the editor gets its answer without
      // waiting for them.
      save: (draft) => async (dispatch) => {
        const saved = await dispatch(saveRank_noState({ ...draft, id }));
        if (saved) {
          void dispatch(notationsForDate(draft.date));
          // The member's picture wears the rank.
          void dispatch(loadUser());
        }
        // The editor needs this result to know how the save ended, so it must be returned in the
        // failed case too.
        return saved;
      },
    },
  );
  const { draft, change } = editor;

  // The slider knows whole ranks only. A stored 3.7 stands at 3 on it, while the text beside it
  // still gets 3.7, and the draft keeps the fraction until the slider is moved.
  return (
    <EditorFrame
      title={strings('rank.edit_rank')}
      picture="edit_ranks_background"
      saveText={strings('rank.save_ranks')}
      editor={editor}
    >
      <Text style={styles.description}>{strings('rank.rank_description')}</Text>
      <View style={styles.rank}>
        <View style={styles.row}>
          <Text variant="subTitle" style={styles.label}>
            {strings('rank.adjust_rank')}
          </Text>
          <Text variant="header">{strings('diary.ranking', { rank: draft.rank })}</Text>
        </View>
        <Slider
          label={strings('rank.adjust_rank')}
          min={1}
          max={10}
          value={Math.trunc(draft.rank)}
          color={brand.colors.highlight}
          restColor={brand.colors.border}
          onChange={(rank) => change({ rank: Math.trunc(rank) })}
        />
        <Text>
          <InlineLink onPress={explainLevels}>{strings('rank.read_more')}</InlineLink>
        </Text>
      </View>
      <CommentBox returnCloses value={draft.description} onChange={(description) => change({ description })} />
      <DateRow value={draft.date} onChange={(date) => change({ date })} />
    </EditorFrame>
  );
}

const styles = StyleSheet.create({
  description: { lineHeight: 20 },
  rank: { marginVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});

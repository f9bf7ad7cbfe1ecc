/*
 * Lets the member choose activities and saves the choice. The outer scene loads the catalogue and
 * draws only its state until there are types; then it mounts Choice, which works out its start
 * from them once and keeps it. Each tap moves a type between the added and the selectable ones.
 * Saving hands the ids to the route's callback if there is one, else to the store, and a truthy
 * answer closes the screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ActivityType } from '@/api/logging/catalogueRecords';
import { brand } from '@/config/style';
import { ActivityTypeRow } from '@/features/logging/components/activity/ActivityTypeRow';
import { CatalogueState } from '@/features/logging/components/CatalogueState';
import { SearchRow } from '@/features/logging/components/SearchRow';
import { filterTypes } from '@/features/logging/filters';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { RouteParams, ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { updateChallengeActivities } from '@/store/challenges/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getActivityTypes } from '@/store/logging/catalogues';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { PageFooter } from '@/ui/layout/PageFooter';
import { Screen } from '@/ui/layout/Screen';
import { SectionedList } from '@/ui/lists/SectionedList';
import { useLoad } from '@/ui/lists/useLoad';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { Text } from '@/ui/text/Text';
import { idOf, startChoice, toggleActivity } from '../activityChoice';

/** Asks which activities count for a challenge: for one that the member is about to join, or has joined. */
export function SelectChallengeActivityScene({ route }: ScreenProps<'selectChallengeActivity'>) {
  const dispatch = useAppDispatch();
  const { loading, onRefresh } = useLoad(() => dispatch(getActivityTypes()));
  const { recent, alphabetical } = useAppSelector((state) => state.training.activityTypes);
  // The recent ones come first, and both groups go on as a single list.
  const types = [...recent, ...alphabetical];

  // Choice must not be mounted with an empty catalogue, since it looks at the types only when it
  // starts. Once there are any, it is drawn even while a newer catalogue is loading.
  if (types.length > 0) return <Choice types={types} {...route.params} />;
  const title = strings('log_activity.select_activity_title');
  return <CatalogueState title={title} of="activities" loading={loading} onRetry={onRefresh} />;
}

/**
 * The route's parameters are spread into the props, so the callback, the rules and the earlier
 * activities arrive here under their own names.
 */
type Props = RouteParams['selectChallengeActivity'] & { types: readonly ActivityType[] };

/** Keeps the types that it opens with: a catalogue that comes later must not undo what was chosen meanwhile. */
function Choice({ types, challengeId, activities, match_activities, rules, callback }: Props) {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const easeLayout = useLayoutAnimation();
  // The function form runs on the first render only; later types from the store do not reach the
  // choice.
  const [choice, setChoice] = useState(() => startChoice(types, activities, match_activities));
  const [search, setSearch] = useState('');

  // The animation is asked for before the change, so that the rows move to their new section and
  // do not jump. The toggle starts from the latest choice, so two quick taps both count.
  const toggle = (type: ActivityType) => {
    easeLayout();
    setChoice((held) => toggleActivity(held, type));
  };
  const save = useSubmit(async () => {
    const ids = choice.added.map(idOf);
    // With a callback the opener decides what becomes of the ids, such as joining with them;
    // without one the challenge is updated here. Either way the answer tells whether it worked.
    const isSaved = await (callback ? callback(ids) : dispatch(updateChallengeActivities(challengeId, ids)));
    // After a failure the screen stays open with the choice as it was, ready to be saved again.
    if (isSaved) close();
  });

  // The search narrows only what can still be added. With 2 added and 30 selectable, of which 4
  // match, the list shows 2 and 4 rows, so the chosen ones stay in sight and can be removed during
  // a search.
  const sections = [
    { title: strings('log_activity.added_activities'), checked: true, data: choice.added },
    {
      title: strings('log_activity.selectable_activities'),
      checked: false,
      data: filterTypes(choice.selectable, search),
    },
  ];
  // Empty sections are dropped, so no heading stands without rows. Each row takes its tick from
  // its section and not from the type itself. At least one activity must be added before the
  // choice can be saved, and the cover lies over the whole screen while it is.
  return (
    <Screen background={brand.colors.container_background}>
      <TopBar title={strings('challenges.select_challenge_activities')} />
      {rules ? (
        <Text color={brand.colors.light_text} style={styles.rules}>
          {rules}
        </Text>
      ) : null}
      <SearchRow text={search} onChange={setSearch} />
      <KeyboardRoom>
        <SectionedList
          sections={sections.filter(({ data }) => data.length > 0)}
          keyExtractor={(type) => String(idOf(type))}
          renderItem={({ item, section }) => (
            <ActivityTypeRow type={item} checked={section.checked} onPress={() => toggle(item)} />
          )}
          initialNumToRender={18}
          empty={null}
        />
      </KeyboardRoom>
      <PageFooter>
        <GradientButton
          text={strings('save')}
          size="large"
          colorPreset="primary"
          disabled={choice.added.length === 0}
          loading={save.busy}
          onPress={save.run}
        />
      </PageFooter>
      {save.busy ? <BusyCover title={strings('saving')} /> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({ rules: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 4, lineHeight: 20 } });

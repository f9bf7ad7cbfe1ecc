/*
 * Shows the workouts tab: filter chips and the switch between rows and grid on top, the entries
 * below. The bought workouts and the user's own templates come from the store and are merged by
 * visibleWorkouts for the chosen filter. The same filter picks the sources that HubList pages
 * through, so what is shown and what is loaded next stay in step. Filter and mode are local state
 * and start afresh when the component mounts.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FENDRA, KOVANTA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { FilterChips } from '@/ui/fields/FilterChips';
import { type Filter, sourcesOf, visibleWorkouts } from '../../hubLists';
import { createTemplate, loadingTemplate } from '../../templateActions';
import { HubList, type HubLoad } from './HubList';
import { ListTypeToggle } from './ListTypeToggle';
import { WorkoutEntry, type WorkoutHandlers } from './WorkoutEntry';

/**
 * The chips appear in this order. Each value also ends a text key, such as
 * home.sort_types.my_workouts, so a new filter needs a text and an entry in sourcesOf.
 */
const FILTERS: Filter[] = ['all', 'my_workouts', 'store_workouts'];

/** The row of filters runs out before the switch, so that it shows that it scrolls. */
const { page_background } = brand.colors;
/**
 * Both stops have the colour of the page and differ in opacity alone, so the chips seem to fade
 * into the background from left to right.
 */
const FADE = [withOpacity(page_background, 0), page_background] as const;

export function WorkoutList({ hub, ...handlers }: WorkoutHandlers & { hub: HubLoad }) {
  const dispatch = useAppDispatch();
  const bought = useAppSelector((state) => state.home.workouts);
  const own = useAppSelector((state) => state.home.templates);
  // While a template is loading, a cover lies over the list.
  const opening = useAppSelector((state) => isBusy(state, loadingTemplate));
  // The chips alone change this. The KOVANTA edition leaves them out, so there the filter stays
  // 'all'.
  const [filter, setFilter] = useState<Filter>('all');
  const [isList, setIsList] = useState(true);
  const entries = visibleWorkouts(filter, bought, own);
  // True for 'all' and 'my_workouts'. It picks the empty text and offers the create button, which
  // under 'store_workouts' is left out, except as the list's header in the FENDRA edition.
  const showsOwn = filter !== 'store_workouts';
  const emptyText = strings(showsOwn ? 'home.no_hub_workouts' : 'home.no_hub_store_workouts');

  const filters = FILTERS.map((value) => ({ value, title: strings(`home.sort_types.${value}`) }));

  // One element for two places: HubList draws the header only when there are entries and the empty
  // action only when there are none.
  const create = (
    <GradientButton
      text={strings('log_activity.create_template_title')}
      icon="plus"
      size="medium"
      colorPreset="primary"
      onPress={() => dispatch(createTemplate())}
      style={styles.create}
    />
  );

  return (
    <>
      <View style={styles.controls}>
        <View style={styles.filters}>
          {isWL(KOVANTA) ? null : <FilterChips filters={filters} value={filter} onChange={setFilter} />}
          <LinearGradient colors={FADE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.fade} />
        </View>
        {entries.length > 0 || isWL(FENDRA) ? (
          <ListTypeToggle isList={isList} toggle={() => setIsList(!isList)} />
        ) : null}
      </View>
      <HubList
        {...{ entries, hub, isList }}
        sources={sourcesOf[filter]}
        draw={(entry) => <WorkoutEntry entry={entry} isList={isList} {...handlers} />}
        header={showsOwn || isWL(FENDRA) ? create : null}
        emptyText={isWL(KOVANTA) ? undefined : emptyText}
        emptyAction={showsOwn ? create : null}
      />
      {opening ? <BusyCover title={strings('kit.loading')} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  filters: { flex: 1 },
  // No wider than the room behind the last filter, which shows whole once it is reached.
  fade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 16, pointerEvents: 'none' },
  create: { marginHorizontal: 5, marginBottom: 8 },
});

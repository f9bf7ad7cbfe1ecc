/*
 * Shows the knowledge items held in the home state, as rows or as cards, below a heading with the
 * switch between the two. The heading and the switch are there only when there is at least one
 * item. HubList does the paging and the empty state, while `draw` picks the component that fits
 * the current mode. A press opens the item and a long press dispatches its deletion.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HubItem } from '@/api/workouts/hubRecords';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { sortByTemplateId } from '@/store/workouts/hub/helpers';
import { Text } from '@/ui/text/Text';
import { deleteHubKnowledge } from '../../templateActions';
import { HubCard } from './HubCard';
import { HubList, type HubLoad } from './HubList';
import { ListItemWithImage } from './ListItemWithImage';
import { ListTypeToggle } from './ListTypeToggle';

/**
 * A record without a type is opened as 'image'. The default covers undefined only, so a null type
 * would be passed on as it is.
 */
const open = ({ type = 'image', template_id: id }: HubItem) =>
  ReactNavigationActions.notation({ notation: { type, data: { id, isKnowledge: true } } });

export function KnowledgeList({ hub }: { hub: HubLoad }) {
  const dispatch = useAppDispatch();
  // This array belongs to the store and sort() works in place, so a copy of it is sorted for the
  // list below.
  const knowledge = useAppSelector((state) => state.home.knowledge);
  const [isList, setIsList] = useState(true);

  const draw = (item: HubItem) => {
    const onLongPress = () => void dispatch(deleteHubKnowledge(item));
    const props = { title: item.name, image: item.image, onPress: () => open(item), onLongPress };
    return isList ? <ListItemWithImage {...props} time={item.seconds} /> : <HubCard {...props} />;
  };

  return (
    <>
      {knowledge.length > 0 ? (
        <View style={styles.heading}>
          <Text role="heading" variant="h4" style={styles.title}>
            {strings('home.my_knowledge')}
          </Text>
          <ListTypeToggle isList={isList} toggle={() => setIsList(!isList)} />
        </View>
      ) : null}
      <HubList
        {...{ hub, isList, draw }}
        entries={[...knowledge].sort(sortByTemplateId)}
        sources={['knowledge']}
        emptyText={strings('home.no_hub_knowledge')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 4 },
  title: { flex: 1 },
});

/*
 * Shows a program's entries in one list, sectioned by day, with every height known beforehand so
 * that the list can jump to a day without measuring the rows above it. The layout is worked out
 * from the days at each render. Once the content has a size and there are days, the list scrolls
 * by itself to the day that indexOfToday picks; later the parent can ask for the same jump through
 * the ref.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type SectionList, StyleSheet, View } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { wordCase } from '@/i18n/wordCase';
import { type Day, today } from '@/lib/days';
import { capitalize } from '@/lib/text';
import { openNotation } from '@/navigation/openNotation';
import type { ListStates } from '@/ui/lists/listBehaviour';
import { SectionedList } from '@/ui/lists/SectionedList';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { indexOfToday, type PlanDay } from '../plan';
import { EmptyDay, grounds, momentOf, PlanRow, ROW_HEIGHT } from './PlanRow';

/**
 * The layout and the header's style both take this value. If they differed, each jump would land
 * further off with every day passed.
 */
const HEADER_HEIGHT = 42;

export interface PlanListHandle {
  showToday(): void;
}

interface Props extends ListStates {
  days: readonly PlanDay[];
  onOpen: () => void;
  ref?: Ref<PlanListHandle>;
}

/**
 * The index keeps keys apart when the same type and id occur twice.
 */
const keyOf = ({ type, data }: NotationRecord, index: number) => `${type} ${data.id ?? data.template_id} ${index}`;

/** A header, the entries and a footer for each day, at the heights that let the list jump to any of them. */
function layoutOf(days: readonly PlanDay[]) {
  // The list counts a header and a footer for each section, drawn or not, so a footer of height 0
  // still needs its place. A day with two entries gives 42, 100, 100, 0 and an empty day 42, 100;
  // the empty day's header then starts at 242.
  const heights = days.flatMap(({ data }) => [
    HEADER_HEIGHT,
    ...data.map(() => ROW_HEIGHT),
    data.length > 0 ? 0 : ROW_HEIGHT,
  ]);
  let offset = 0;
  return heights.map((length, index) => {
    const place = { length, offset, index };
    offset += length;
    return place;
  });
}

/** A program's entries under their days. It opens with today, or the next day that has something. */
export function PlanList({ days, onOpen, ref, ...states }: Props) {
  const list = useRef<SectionList<NotationRecord, PlanDay & { title?: string }>>(null);
  const isPlaced = useRef(false);
  const layout = layoutOf(days);

  function scrollToToday(viewPosition: number) {
    // The day is read at the moment of the jump, and a negative index leaves the list where it is.
    const sectionIndex = indexOfToday(days, today());
    if (sectionIndex >= 0)
      list.current?.scrollToLocation({ sectionIndex, itemIndex: 0, viewPosition, animated: false });
  }

  // Without a dependency list the handle is renewed at each render, so it works with the current
  // days.
  useImperativeHandle(ref, () => ({ showToday: () => scrollToToday(0) }));

  function place() {
    // The content's size changes more than once, and only the first time with days may move the
    // list. An empty list leaves the flag unset, so days that load later are still placed.
    if (isPlaced.current || days.length === 0) return;
    isPlaced.current = true;
    // 0.5 puts the day in the middle of the view, while showToday uses 0 for the top.
    scrollToToday(0.5);
  }

  return (
    <SectionedList<NotationRecord, PlanDay & { title?: string }>
      {...states}
      ref={list}
      sections={days}
      keyExtractor={keyOf}
      getItemLayout={(_, index) => layout[index] ?? { length: 0, offset: 0, index }}
      onContentSizeChange={place}
      stickySectionHeadersEnabled
      renderSectionHeader={({ section }) => <DayHeader day={section.day} />}
      renderSectionFooter={({ section }) => (section.data.length > 0 ? null : <EmptyDay />)}
      renderItem={({ item }) => (
        <PlanRow
          entry={item}
          onPress={() => {
            onOpen();
            openNotation(item);
          }}
        />
      )}
    />
  );
}

function DayHeader({ day }: { day: Day }) {
  const moment = momentOf(day, useToday());
  return (
    <View style={[styles.header, { backgroundColor: grounds[moment] }]}>
      <Text
        role="heading"
        variant="h7"
        color={moment === 'past' ? brand.colors.light_text : undefined}
        numberOfLines={1}
        style={{ textTransform: wordCase() }}
      >
        {capitalize(dateText(day, 'dddd DD MMM'))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, justifyContent: 'flex-end', paddingHorizontal: 16, paddingBottom: 4 },
});

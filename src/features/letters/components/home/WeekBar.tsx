import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ProgramView } from '../../useSchedule';
import { WeekButton } from './WeekButton';

const WIDTH = 70;
const GAP = 12;
const EDGE = 16;

type Props = Pick<ProgramView, 'weeks' | 'week' | 'opening' | 'isOpen' | 'choose'>;

/** The weeks of a course, which may be many. It begins at the chosen one, and anew when another week's turn has come. */
export function WeekBar({ weeks, week, opening, isOpen, choose }: Props) {
  const list = useRef<FlatList>(null);
  const begunAt = useRef<number>(undefined);

  // A list that is told where to begin leaves out what comes before, also when it is too short to scroll back.
  function begin() {
    if (begunAt.current === opening) return;
    begunAt.current = opening;
    const index = Math.max(0, Math.min(week, weeks.length - 1));
    list.current?.scrollToOffset({ offset: (WIDTH + GAP) * index, animated: false });
  }

  return (
    <View role="tablist" style={styles.bar}>
      <FlatList
        key={opening}
        ref={list}
        horizontal
        data={weeks}
        extraData={week}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: WIDTH + GAP, offset: (WIDTH + GAP) * index, index })}
        onContentSizeChange={begin}
        showsHorizontalScrollIndicator={false}
        renderItem={({ index }) => {
          const text = `${strings('home.week')} ${index + 1}`;
          return (
            <WeekButton
              text={text}
              label={text}
              isOpen={isOpen(index)}
              isChosen={index === week}
              width={WIDTH}
              onPress={() => choose(index)}
            />
          );
        }}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // It reaches the edges of the screen.
  bar: { marginHorizontal: -EDGE },
  row: { gap: GAP, paddingHorizontal: EDGE },
});

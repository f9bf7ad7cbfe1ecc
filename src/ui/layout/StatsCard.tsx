import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '../buttons/Touchable';
import { useReducedMotion } from '../motion/useReducedMotion';
import { Picture } from '../Picture';
import { Text } from '../text/Text';
import { useTextScale } from '../text/useTextScale';
import { Card } from './Card';
import { Section } from './Section';

export interface Figure {
  title: string;
  value: string;
}

const PER_ROW = 3;
/** What a column takes of the screen, for a text of the designed size. On less, figures side by side would touch. */
const COLUMN = 75;

/** A number and its unit, which is set smaller. */
export function splitUnit(text: string): [amount: string, unit?: string] {
  const [, amount = text, unit] = /^([+-]?[\d.,:]+)( .+)$/.exec(text) ?? [];
  return [amount, unit];
}

/** With a small unit, a pace fits on one line of a narrow column. */
function Value({ text, large }: { text: string; large: boolean }) {
  const [amount, unit] = splitUnit(text);
  const variant = large ? 'h3' : 'h5';
  return (
    <Text variant={variant} align="center" style={styles.wider}>
      {amount}
      {unit ? (
        <Text variant={variant} size={large ? 14 : 12}>
          {unit}
        </Text>
      ) : null}
    </Text>
  );
}

interface FiguresProps {
  figures: readonly Figure[];
  columns: number;
  /** Puts the titles before their figures. */
  inRows?: boolean;
}

/** Key figures in columns, each under its title. A larger text can leave room for two columns only. */
export function Figures({ figures, columns, inRows }: FiguresProps) {
  const most = Math.floor(useWindowDimensions().width / useTextScale() / COLUMN);
  const shown = columns > most ? 2 : columns;
  return (
    <View style={styles.figures}>
      {figures.map(({ title, value }) => (
        <View key={title} style={[styles.figure, { width: `${Math.floor(100 / shown)}%` }, inRows && styles.row]}>
          <Text
            variant="smallLabel"
            color={brand.colors.light_text}
            align="center"
            style={(inRows || !title.includes(' ')) && styles.wider}
          >
            {title}
          </Text>
          <Value text={value} large={columns < PER_ROW && most >= PER_ROW} />
        </View>
      ))}
    </View>
  );
}

function MoreFigures({ figures }: { figures: readonly Figure[] }) {
  const [expanded, setExpanded] = useState(false);
  const [fullHeight, setFullHeight] = useState(0);
  const [height] = useState(() => new Animated.Value(0));
  const reducedMotion = useReducedMotion();
  const toValue = expanded ? fullHeight : 0;

  useEffect(() => {
    if (reducedMotion) height.setValue(toValue);
    else Animated.spring(height, { toValue, overshootClamping: true, useNativeDriver: false }).start();
  }, [height, toValue, reducedMotion]);

  return (
    <>
      <Animated.View aria-hidden={!expanded} style={[styles.drawer, { height }]}>
        <View style={styles.more} onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}>
          <Figures figures={figures} columns={PER_ROW} />
        </View>
      </Animated.View>
      <Touchable
        label={strings(expanded ? 'diary.fewer_figures' : 'diary.all_figures')}
        aria-expanded={expanded}
        hitSlop={20}
        onPress={() => setExpanded(!expanded)}
        style={styles.toggle}
      >
        <Picture name="down_arrow" size={20} color={brand.colors.light_text} style={expanded && styles.turned} />
      </Touchable>
    </>
  );
}

/** The key figures of an entry. Those after the first three are folded away, unless it shows them `whole`. */
export function StatsCard({ figures, whole }: { figures: readonly Figure[]; whole?: boolean }) {
  if (figures.length === 0) return null;
  const open = whole ? figures.length : PER_ROW;
  return (
    <Section>
      <Card style={styles.card}>
        <Figures
          figures={figures.slice(0, open)}
          columns={Math.min(figures.length, PER_ROW)}
          // A higher card would be mostly empty.
          inRows={figures.length === 1}
        />
        {figures.length > open ? <MoreFigures figures={figures.slice(open)} /> : null}
      </Card>
    </Section>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 6 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 15 },
  figure: { justifyContent: 'space-between', gap: 4, paddingHorizontal: 2 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 24, paddingHorizontal: 16 },
  // A long word reaches a little into the next column rather than breaking.
  wider: { marginHorizontal: -6 },
  drawer: { overflow: 'hidden' },
  more: { position: 'absolute', right: 0, left: 0, paddingTop: 15 },
  toggle: { height: 32, marginBottom: -14, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
});

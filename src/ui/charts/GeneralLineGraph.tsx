import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { roundTo } from '@/lib/numbers';
import { Touchable } from '../buttons/Touchable';
import { ScalingText } from '../text/ScalingText';
import { type ChartPoint, lineLayout, PLOT_HEIGHT } from './lineLayout';
import { ValueBubble } from './ValueBubble';

const { highlight, light_text, border, white } = brand.colors;
const AXIS_WIDTH = 34;
const TOUCH = 30;

/** Values over time, as a line through at least one point. A tap on a point shows its value. */
export function GeneralLineGraph({ notations }: { notations: readonly ChartPoint[] }) {
  const [width, setWidth] = useState(0);
  const [choice, setChoice] = useState({ index: -1, shown: false });
  const washId = useId().replace(/\W/g, '');
  const { points, stroke, wash, levels, dates } = lineLayout(notations, width);
  const chosen = points[choice.index];

  return (
    <View style={styles.plot} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 ? (
        <>
          <View aria-hidden>
            <Svg width={width} height={PLOT_HEIGHT}>
              <Defs>
                <LinearGradient id={washId} x1="0" y1="0" x2="0" y2="1">
                  <Stop offset="0" stopColor={highlight} stopOpacity={0.2} />
                  <Stop offset="1" stopColor={highlight} stopOpacity={0} />
                </LinearGradient>
              </Defs>
              {levels.map(({ value, y }) => (
                <Line key={value} x1={0} x2={width} y1={y} y2={y} stroke={border} />
              ))}
              <Path d={wash} fill={`url(#${washId})`} />
              <Path d={stroke} fill="none" stroke={highlight} strokeWidth={3} strokeLinejoin="round" />
            </Svg>
            {levels.map(({ value, y }) => (
              <ScalingText key={value} size={12} color={light_text} style={[styles.level, { top: y - 8 }]}>
                {value}
              </ScalingText>
            ))}
            {dates.map(({ time, x }) => (
              <ScalingText key={x} variant="h9" color={light_text} style={[styles.date, { left: x - 30 }]}>
                {dateText(time, 'D MMM')}
              </ScalingText>
            ))}
          </View>
          {points.map(({ date, value, x, y }, index) => (
            <Touchable
              key={index}
              label={`${dateText(date, 'D MMM')}: ${roundTo(value, 1)}`}
              onPress={() => setChoice({ index, shown: index !== choice.index || !choice.shown })}
              style={[styles.point, { left: x - TOUCH / 2, top: y - TOUCH / 2 }]}
            >
              <View style={styles.dot} />
            </Touchable>
          ))}
          {chosen ? <ValueBubble point={chosen} shown={choice.shown} /> : null}
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  plot: { height: PLOT_HEIGHT + 22, marginLeft: AXIS_WIDTH },
  level: { position: 'absolute', left: -66, width: 60, lineHeight: 16, textAlign: 'right' },
  date: { position: 'absolute', top: PLOT_HEIGHT + 6, width: 60, textAlign: 'center' },
  point: { position: 'absolute', width: TOUCH, height: TOUCH, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6, borderWidth: 2, borderColor: white, backgroundColor: highlight },
});

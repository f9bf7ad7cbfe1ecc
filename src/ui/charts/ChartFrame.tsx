import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { brand } from '@/config/style';
import { useToggleProgress } from '../motion/useToggleProgress';
import { Picture } from '../Picture';
import { ScalingText } from '../text/ScalingText';
import { ChartPointer } from './ChartPointer';
import { type Axes, layOut, PICTURE, type Plot, shownTexts, type Tip } from './plot';

export interface ChartProps extends Axes {
  /** Names the chart, which then answers a finger, a mouse and the keyboard. Without it, it is only a picture. */
  label?: string;
  height?: number;
}

interface Props extends ChartProps {
  /** The values from its foot to its top. */
  range: readonly number[];
  tips: readonly Tip[];
  children: (plot: Plot) => ReactNode;
}

const { groupLine, tickLabel } = brand.colors.statistics.detailedChart;
/** For the half of a text that stands below the foot. */
const LOW_TEXT = 10;
/** Of a text on an axis. */
const LINE = 16;

/** The axes of a chart and its tooltip, around what `children` draws. It is as wide as the room that it gets. */
export function ChartFrame({ label, height = 200, levels = [], marks, range, tips, children }: Props) {
  const [width, setWidth] = useState(0);
  const plot = layOut({ levels, marks }, range, width, height);
  const hasLowLevel = levels.some(({ value }) => plot.yOf(value) > height - LINE / 2);
  const textTop = height + (hasLowLevel ? LOW_TEXT : 4);
  const markRoom = marks.some(({ text }) => text) ? 18 : 0;
  // Without a scale beside it, the foot is as wide as the card's other contents.
  const lineEnd = levels.length > 0 ? plot.right : width;

  return (
    <View style={{ height: textTop + markRoom }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 ? (
        <>
          <View aria-hidden style={styles.picture}>
            <Svg width={width} height={textTop} style={styles.lines}>
              {[{ value: plot.yOf.domain()[0] ?? 0 }, ...levels].map(({ value }, index) => (
                <Line key={index} x1={0} x2={lineEnd} y1={plot.yOf(value)} y2={plot.yOf(value)} stroke={groupLine} />
              ))}
            </Svg>
            <Growing>{children(plot)}</Growing>
            {levels.map(({ value, text, picture }) =>
              picture ? (
                <View key={value} style={[styles.level, { top: plot.yOf(value) - PICTURE / 2 }]}>
                  <Picture name={picture} size={PICTURE} />
                </View>
              ) : (
                <AxisText key={value} style={[styles.level, { top: plot.yOf(value) - LINE / 2 }]}>
                  {text}
                </AxisText>
              ),
            )}
            {shownTexts(marks, plot.step).map(({ text, place }) => (
              <AxisText key={place} style={[styles.mark, { top: textTop, left: plot.xOf(place) - 30 }]}>
                {text}
              </AxisText>
            ))}
          </View>
          {label && tips.length > 0 ? <ChartPointer label={label} plot={plot} tips={tips} /> : null}
        </>
      ) : null}
    </View>
  );
}

function Growing({ children }: { children: ReactNode }) {
  const scaleY = useToggleProgress(true, 600);
  return <Animated.View style={[styles.growing, { transform: [{ scaleY }] }]}>{children}</Animated.View>;
}

const AxisText = ({ style, children }: Pick<Parameters<typeof ScalingText>[0], 'style' | 'children'>) => (
  <ScalingText size={11} color={tickLabel} numberOfLines={1} style={[styles.text, style]}>
    {children}
  </ScalingText>
);

const styles = StyleSheet.create({
  picture: { pointerEvents: 'none' },
  lines: { position: 'absolute' },
  growing: { transformOrigin: 'bottom' },
  level: { position: 'absolute', right: 0 },
  text: { position: 'absolute', lineHeight: LINE },
  mark: { width: 60, textAlign: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { hoursText } from '@/i18n/times';
import { numberText, thousandsText } from '@/i18n/unitTexts';
import { roundTo } from '@/lib/numbers';
import { ScalingText } from '../text/ScalingText';
import { type Bar, barWidth, withFigures } from './bars';
import { INSET, type Plot } from './plot';

interface Props {
  layers: readonly (readonly Bar[])[];
  plot: Plot;
  colors: readonly { inside?: string }[];
  kilo?: boolean;
  hours?: boolean;
}

const { chart, container_background } = brand.colors;
const HEIGHT = 17;
/** About as wide as a letter is, as a share of its size. */
const LETTER = 0.6;
/** Between two figures. */
const GAP = 4;

/** In letters, of which a point is half of one. */
const lengthOf = (text: string) => text.length - (/[.,]/.test(text) ? 0.5 : 0);

/** The values of bars: above them, or at the foot of those that are stacked. */
export function BarFigures({ layers, plot, colors, kilo, hours }: Props) {
  const textOf = ({ foot, top }: Bar) => {
    const value = top - foot;
    if (hours && value > 0) return hoursText(Math.round(value) * 60);
    return kilo && value >= 1000 ? thousandsText(value) : numberText(roundTo(value, value < 10 ? 1 : 0));
  };
  const letters = Math.max(...layers.flat().map((bar) => lengthOf(textOf(bar))));
  const widthIn = (variant: 'h8' | 'h9') => letters * LETTER * brand.fonts[variant].fontSize + GAP;

  if (layers.length > 1) {
    if (widthIn('h8') > barWidth(plot.step)) return null;
    return layers.map((bars, index) =>
      bars
        // Between two others there is no room for it.
        .filter(({ foot, top }) => plot.yOf(foot) - plot.yOf(top) >= HEIGHT)
        .map((bar) => (
          <Figure
            key={`${index} ${bar.x}`}
            x={plot.xOf(bar.x)}
            foot={plot.yOf(bar.foot)}
            inside={colors[index]?.inside}
          >
            {textOf(bar)}
          </Figure>
        )),
    );
  }
  const [bars = []] = layers;
  const shownIn = (variant: 'h8' | 'h9') => {
    const width = widthIn(variant);
    // The last one stays clear of the scale beside it.
    const middleOf = (x: number) => Math.min(plot.xOf(x), plot.right + INSET - width / 2);
    return withFigures(bars, width, middleOf).map((bar) => ({ ...bar, middle: middleOf(bar.x) }));
  };
  const [large, small] = [shownIn('h8'), shownIn('h9')];
  const isSmall = small.length > large.length;
  return (isSmall ? small : large).map((bar) => (
    <Figure key={bar.x} x={bar.middle} foot={plot.yOf(bar.top)} isSmall={isSmall}>
      {textOf(bar)}
    </Figure>
  ));
}

interface FigureProps {
  x: number;
  foot: number;
  /** Its colour where it stands in a bar. */
  inside?: string;
  isSmall?: boolean;
  children: string;
}

const Figure = ({ x, foot, inside, isSmall, children }: FigureProps) => (
  <View style={[styles.place, { left: x - WIDTH / 2, top: foot - HEIGHT - 1 }]}>
    <ScalingText
      variant={isSmall ? 'h9' : 'h8'}
      numberOfLines={1}
      color={inside ?? chart}
      style={[styles.text, inside ? null : styles.plate]}
    >
      {children}
    </ScalingText>
  </View>
);

const WIDTH = 80;

const styles = StyleSheet.create({
  place: { position: 'absolute', width: WIDTH, alignItems: 'center' },
  text: { lineHeight: HEIGHT },
  // The lines across a chart stop short of it.
  plate: { paddingHorizontal: 2, backgroundColor: container_background },
});

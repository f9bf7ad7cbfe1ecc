/*
 * Lays out the whole chart: the discs in a square, dots and an arrow over them, and the names in a
 * margin around it. The width measured after layout sets the side of the square, and that side is
 * handed to the discs, dots and arrow so that their places agree. The scores come either as one
 * set, which fills the discs, or as a list of profiles, which leaves the discs out and gives dots
 * only. Dots and arrow depend on `showIndicators`.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { amountText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { ScalingText } from '@/ui/text/ScalingText';
import { LifoDiscs } from './LifoDiscs';
import { ProfileArrow, ProfileDot } from './ProfileDot';
import { type LifoValues, quadrants } from './quadrants';

interface Profile {
  values: LifoValues;
  user: string;
}

/**
 * Eight optional props, from `sgLabel` to `leftLabel`. Building the names from the codes lets
 * `props[`${code}Label`]` pass the type check.
 */
type Label = `${keyof LifoValues | 'top' | 'right' | 'bottom' | 'left'}Label`;

interface Props extends Partial<Record<Label, string>> {
  /** How wide it is, where there is room. */
  size: number;
  /** One member's scores, or where several members stand. */
  values?: LifoValues | readonly Profile[];
  /**
   * Has an effect only together with `isUnfavorable`, `showIndicators` and a single set of scores,
   * as the arrow needs both of its ends.
   */
  favorableValues?: LifoValues;
  /** Shows the way from the favourable scores to these. */
  isUnfavorable?: boolean;
  showIndicators?: boolean;
  profileDotColor?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Stands in for missing scores: the discs get radius 0, and a dot lands in the exact middle.
 */
const NO_SCORES: LifoValues = { sg: 0, ad: 0, ch: 0, ct: 0 };
const FAVORABLE = '#02601c';
/** Around the drawing, for the names of its half-axes. */
const MARGIN = 20;

/** The scores of the four styles as quarter-discs, and the place to which they pull the member. */
export function LifoGraph(props: Props) {
  const { size, values = NO_SCORES, favorableValues, isUnfavorable, showIndicators, style } = props;
  const { profileDotColor = FAVORABLE } = props;
  // Stays 0 until the first layout has been measured; until then the drawing takes its full
  // `size`.
  const [width, setWidth] = useState(0);
  // Room is kept for the names on both sides. With a `size` of 300, a width of 375 gives min(300,
  // 335) = 300, and a width of 320 gives 280.
  const side = width ? Math.min(size, width - 2 * MARGIN) : size;
  // An array has no key `sg`, so this check tells one set of scores from a list of profiles.
  const scores = 'sg' in values ? values : undefined;
  // A single set becomes a list of one without a `user`, so its dot gets no name tag.
  const profiles: readonly Partial<Profile>[] = 'sg' in values ? [{ values }] : values;

  // The side names are turned first and moved afterwards, so the move follows their turned axis:
  // up becomes right at 90 degrees and left at -90. With a side of 300 they move by 160, to the
  // middle of the 20 wide margin. In the other order, both would end up above the chart.
  return (
    <View
      accessible
      role="img"
      aria-label={joinTexts(
        quadrants.map(({ code }) => joinTexts([props[`${code}Label`], amountText(scores?.[code])], ' ')),
      )}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.box, { height: side + 2 * MARGIN }, style]}
    >
      <View style={{ width: side, height: side }}>
        <LifoDiscs size={side} scores={scores} />
        {showIndicators ? (
          <>
            {profiles.map(({ values = NO_SCORES, user }, index) => (
              <ProfileDot key={index} values={values} user={user} size={side} color={profileDotColor} />
            ))}
            {isUnfavorable && scores && favorableValues ? (
              <>
                <ProfileDot values={favorableValues} size={side} color={FAVORABLE} />
                <ProfileArrow from={favorableValues} to={scores} size={side} />
              </>
            ) : null}
          </>
        ) : null}
      </View>
      {quadrants.map(({ code, vertical, horizontal }) => (
        <Name key={code} style={[styles.corner, styles[vertical], styles[horizontal], { textAlign: horizontal }]}>
          {props[`${code}Label`]}
        </Name>
      ))}
      <Name style={[styles.middle, styles.top]}>{props.topLabel}</Name>
      <Name style={[styles.middle, styles.bottom]}>{props.bottomLabel}</Name>
      <Name style={[styles.middle, { transform: [{ rotate: '90deg' }, { translateY: -(side + MARGIN) / 2 }] }]}>
        {props.rightLabel}
      </Name>
      <Name style={[styles.middle, { transform: [{ rotate: '-90deg' }, { translateY: -(side + MARGIN) / 2 }] }]}>
        {props.leftLabel}
      </Name>
    </View>
  );
}

/**
 * Renders nothing for a missing or empty name, so the chart can be used without labels.
 */
const Name = ({ style, children }: Pick<Parameters<typeof ScalingText>[0], 'style' | 'children'>) =>
  children ? (
    <ScalingText variant="h9" style={[styles.name, style]}>
      {children}
    </ScalingText>
  ) : null;

/**
 * At 3 from the edge, a line of 14 ends at 17 and so stays within the margin of 20.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  name: { position: 'absolute', lineHeight: 14 },
  // With a greatest width, a phone leaves room for one line only.
  corner: { width: 100 },
  middle: { textAlign: 'center' },
  top: { top: 3 },
  bottom: { bottom: 3 },
  left: { left: 0 },
  right: { right: 0 },
});

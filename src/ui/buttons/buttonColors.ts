/*
 * Maps a preset name, or a caller's own gradient and title colour, to the colours that a button
 * draws with. The table is built from `brand.colors` once, when the module loads, so the edition
 * must be settled before that.
 */
import { brand } from '@/config/style';

/**
 * At least two stops are required, which is why `plain` repeats its one colour.
 */
export type Gradient = readonly [string, string, ...string[]];

interface ButtonColors {
  gradient: Gradient;
  title: string;
  borderColor?: string;
  borderWidth?: number;
}

const { buttons, discover, primary, text } = brand.colors;

const shaded = ({ start, end, title }: { start: string; end: string; title: string }): ButtonColors => ({
  gradient: [start, end],
  title,
});
const plain = (background: string, title: string): ButtonColors => ({ gradient: [background, background], title });

const secondary = { ...shaded(buttons.secondary), borderColor: buttons.secondary.borderColor, borderWidth: 1 };

/**
 * `satisfies` checks each entry yet keeps the exact keys, from which `ColorPreset` is derived. An
 * entry without `borderWidth` gets 0 in `GradientButton`, so its `borderColor` alone draws no
 * line.
 */
const presets = {
  primary: { ...shaded(buttons.primary), borderColor: buttons.primary.borderColor },
  secondary,
  tertiary: { ...shaded(buttons.tertiary), borderColor: buttons.tertiary.borderColor },
  /** For what is lost for good. */
  remove: plain(buttons.remove.background, buttons.remove.title),
  text: { ...plain('#fff', text.dark), borderColor: 'transparent' },
  primary_text: { ...plain('#fff', primary), borderColor: 'transparent' },
  unselected: plain(buttons.unselected.background, buttons.unselected.title),
  light: plain(buttons.light.background, buttons.light.title),
  light_with_border: secondary,
  ultra_light_with_border: { ...shaded(buttons.light_with_border), borderColor: discover.background3, borderWidth: 1 },
} satisfies Record<string, ButtonColors>;

export type ColorPreset = keyof typeof presets;

/** A preset holds over the caller's own gradient and title colour. */
export function buttonColors(preset: ColorPreset | undefined, gradient?: Gradient, title?: string): ButtonColors {
  // This is the shared table entry and not a copy, so callers must not change it.
  if (preset) return presets[preset];
  return { gradient: gradient ?? presets.primary.gradient, title: title ?? presets.primary.title };
}

export const leftToRight = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

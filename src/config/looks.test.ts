/*
 * Checks that text stays readable in the base look and in the editions' looks. A palette goes
 * through createColors, pairs lists which text colours stand on which grounds, and contrast
 * compares their luminances; whatever falls short is gathered as a line of text, and that list
 * must come out empty. A second test holds the main button against the palette's deep colour.
 */
import { mix } from '@/lib/color';
import { type Colors, createColors } from '@/resources/__base/colors';
import { baseLook } from '@/resources/__base/style';
import { looks } from './looks';

/**
 * Expects "#RRGGBB": the offsets 1, 3 and 5 skip the sign and take two digits for a channel, so
 * "#ffffff" gives 1 and "#000000" gives 0.
 */
function luminance(hex: string): number {
  const linear = (at: number) => {
    const value = Number.parseInt(hex.slice(at, at + 2), 16) / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * linear(1) + 0.7152 * linear(3) + 0.0722 * linear(5);
}

function contrast(one: string, other: string): number {
  // The 0.05 keeps black from dividing by zero: white on black gives 1.05 / 0.05 = 21, whichever
  // of the two comes first.
  const [a, b] = [luminance(one) + 0.05, luminance(other) + 0.05];
  return Math.max(a, b) / Math.min(a, b);
}

/** What shows where a "#RRGGBBAA" colour lies on another. */
const over = (color: string, ground: string) => mix(ground, color, Number.parseInt(color.slice(7), 16) / 255);

/** Every text colour with the grounds it is promised to be readable on. */
function pairs(colors: Colors): [name: string, text: string, grounds: string[]][] {
  const { primary, secondary, highlight, error, green, light_text, text, buttons, gradients, icon, tabs } = colors;
  const { menu, boosted, chart, onboarding, calendar, clearField } = colors;
  const { container_background, page_background, tint, grey_background, input_background } = colors;
  const light = [container_background, page_background, tint, grey_background, input_background];
  // See-through colours must be flattened before their contrast can be measured: the field is laid
  // on the dark background here, and its hint is later laid on that result.
  const field = over(clearField.background, colors.dark_background);
  const onLight = {
    primary,
    highlight,
    error,
    green,
    light_text,
    menu,
    boosted,
    ...colors.booking,
    dark: text.dark,
    link: text.link,
  };
  const { header, stats, bootcamp, missions } = gradients;
  type Pair = ReturnType<typeof pairs>[number];
  return [
    ...Object.entries(onLight).map(([name, color]): Pair => [name, color, light]),
    ...Object.entries(buttons).map(
      ([name, face]): Pair => [
        `${name} button`,
        face.title,
        'start' in face ? [face.start, face.end] : [face.background],
      ],
    ),
    ...Object.values({ ...icon, tab: tabs.inactiveText }).map((color): Pair => ['tabs', color, [tabs.background]]),
    ['onPrimary', colors.onPrimary, [primary, secondary, highlight, error, green, colors.facebook]],
    ['gradients', text.white, [header, stats, bootcamp, missions].flatMap(({ start, end }) => [start, end])],
    ['figure above a bar', chart, light],
    ['chosen day', text.white, [calendar.stripDay]],
    ['hint in a see-through field', over(clearField.hint, field), [field]],
    ['onboarding', onboarding.text, [onboarding.start, onboarding.end]],
    ['secondary edge', buttons.secondary.borderColor, light],
    ['accent', colors.accent, [colors.dark_background]],
  ];
}

const editionLooks = Object.entries(looks).map(([id, look]) => ({ id, ...look() }));

test.each([{ id: 'the base', ...baseLook }, ...editionLooks])('text in $id has a contrast of 4.5:1', ({ palette }) => {
  // The negated comparison also catches NaN, so a colour that cannot be parsed is reported as
  // faint.
  const faint = pairs(createColors(palette)).flatMap(([name, text, grounds]) =>
    grounds.filter((ground) => !(contrast(text, ground) >= 4.5)).map((ground) => `${name}: ${text} on ${ground}`),
  );
  expect(faint).toEqual([]);
});

test.each(editionLooks)("$id's main button stands out from the sign-in's ground", ({ palette }) => {
  expect(contrast(createColors(palette).buttons.primary.start, palette.deep)).toBeGreaterThan(2.6);
});

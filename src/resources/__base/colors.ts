import { lightenUnderWhite, mix, withOpacity } from '@/lib/color';

/** The few colours that an edition chooses, as "#RRGGBB". All others are derived from them. */
export type Palette = {
  /** The brand colour. Dark enough to be read on white. */
  primary: string;
  /** A second colour that can be read on white. */
  highlight: string;
  /** The brand's darkest tone, for backgrounds under white text. */
  deep: string;
  /** A bright colour for artwork, which stands out against `deep`. */
  accent: string;
  /** The ground of pages; by default a trace of `primary`. */
  page?: string;
  /** The onboarding pages' ground, from top to bottom, and the text on it; by default white on `primary`. */
  onboarding?: { start: string; end: string; text?: string };
  /** The titles and tabs of bars; by default the colour of text. */
  title?: string;
  /** The rows of menus; by default `primary`. */
  menu?: string;
  /** What the member has chosen or given: the day in the day strip, a boost. By default `highlight` and `primary`. */
  chosen?: string;
  /** The bars and curves of charts; by default `highlight`. */
  chart?: string;
  /** The dot on a tab that has news, and the number of what is new; by default `error`. */
  notice?: string;
  /** The main button; by default white on a light `primary`, which also stands out on dark pages. */
  button?: { start: string; end: string; title: string };
};

const white = '#FFFFFF';
const black = '#000000';
const error = '#C4213A';
const green = '#187540';

const gradient = (start: string, end = start) => ({ start, end });
const button = (start: string, end: string, title: string, borderColor = start) => ({ start, end, title, borderColor });

/** The discover pages look the same in every edition. */
const discover = {
  spotlightBackground: '#F4F5F8',
  browseTrainingBackground: '#F4F5F8',
  background1: white,
  background2: '#F4F5F8',
  background3: '#EBEDF2',
  productList: white,
  searchBackground: '#EBEDF2',
  lightGrey: '#DFE2E9',
  grey: '#626877',
  darkGrey: '#363B49',
  multiCard: {
    background: white,
    highlightBackground: '#171B2E',
    name_0: white,
    shopName_0: '#DFE2E9',
    footerText_0: '#DFE2E9',
    name_1: '#171B2E',
    shopName_1: '#626877',
    name_2: '#171B2E',
    shopName_2: '#626877',
  },
};

export function createColors({ primary, highlight, deep, accent, ...own }: Palette) {
  // The greys lean towards the brand, so that no two editions share them.
  const ink = mix('#17181C', deep, 0.3);
  const quiet = mix('#63666E', deep, 0.14);
  const page = own.page ?? mix('#F8F8F9', primary, 0.025);
  const fill = mix(page, deep, 0.045);
  const border = mix(page, deep, 0.11);
  const grey = mix(page, ink, 0.38);
  const tint = mix(white, primary, 0.1);
  const bright = lightenUnderWhite(primary);
  const main = own.button ?? { start: bright, end: mix(bright, primary, 0.5), title: white };
  // In this order neighbours in a ring differ, whatever the edition's colours.
  const series = [primary, highlight, accent, deep, grey];
  const graph = { graphColor: highlight };

  return {
    /** The brand colour: active controls, selected states, brand surfaces. Readable as text on light grounds. */
    primary,
    /** Text and icons on `primary`, `secondary`, `highlight`, `error` and `green`. */
    onPrimary: white,
    /** A soft wash of `primary` for selected rows, chips and icon discs; `primary` is readable on it. */
    tint,
    /** A pale `primary` for past steps and idle page dots. Not for text. */
    muted_primary: mix(primary, white, 0.45),
    /** A darker `primary`: the far end of brand gradients. */
    secondary: mix(primary, deep, 0.4),
    /** The second brand colour: progress, sliders, spinners, gains. Readable as text on light grounds. */
    highlight,
    /** Bright decoration, above all on dark grounds. Not for text on light ones. */
    accent,
    error,
    green,
    white,
    black,
    /** Disabled marks and idle dots. Not for text. */
    grey,
    /** Hairlines, dividers and the outlines of fields. */
    border,
    /** The ground of a page that holds cards. */
    page_background: page,
    /** Cards, sheets, bars and plain pages. */
    container_background: white,
    /** Tracks, placeholders and wells on a light ground. */
    grey_background: fill,
    input_background: fill,
    /** A see-through field on `dark_background`, and the hint in it. */
    clearField: { background: withOpacity(white, 0.2), hint: withOpacity(white, 0.8) },
    /** A dark brand surface under white text. */
    dark_background: deep,
    systemBar: white,
    /** Secondary text: captions, hints, placeholders. */
    light_text: quiet,
    greyText: quiet,
    /** The label of a form field. */
    label: quiet,
    axisLabel: quiet,
    linkText: primary,
    /** The onboarding pages' ground, and the text on it. */
    onboarding: { start: bright, end: primary, text: white, ...own.onboarding },
    facebook: '#1464D8',
    inbody_red: '#780726',
    /** `dark` is the ordinary text colour; `light` is secondary text on a light ground. */
    text: { dark: ink, light: quiet, white, link: primary },
    /** `scrim` dims the screen behind a popup. */
    overlay: { scrim: withOpacity(ink, 0.6) },
    backplate: { light: fill },
    /** A bar's title and its chosen tab are in `text`. */
    tabs: { background: white, text: own.title ?? ink, inactiveText: quiet },
    /** `standard` is any icon on a light ground; the other two are the bottom tabs. */
    icon: { standard: ink, main_menu: quiet, main_menu_selected: primary },
    /** The rows of menus. */
    menu: own.menu ?? primary,
    /** The dot on a tab that has news, and the number of what is new. */
    notice: own.notice ?? error,
    /** The same dot on a dark picture, where an edition's own colour for it may hardly show. */
    notice_on_dark: own.notice ? accent : error,
    /** The mark of a boost that the member has given. */
    boosted: own.chosen ?? primary,
    /** The bars and curves of charts, and their figures. Readable as text on light grounds. */
    chart: own.chart ?? highlight,
    darkCard: { background: deep, text: white },
    pill: { bg_1: white, bg_2: '#585858', bg_3: '#66C16A' },
    booking: { booked: green, full: error, queue: '#96590A' },
    buttons: {
      primary: button(main.start, main.end, main.title),
      /** Pale, so that it works on light pages and on the dark sign-in backgrounds alike. */
      secondary: button(tint, tint, primary, primary),
      tertiary: button(highlight, mix(highlight, deep, 0.18), white),
      dark: button(mix(deep, white, 0.1), deep, white),
      light_with_border: button(white, white, ink, border),
      light: { background: white, title: primary },
      unselected: { background: fill, title: ink },
      remove: { background: error, title: white },
      /** The button that sells is the edition's main one. */
      buy: button(main.start, main.end, main.title),
    },
    /** White text is readable on `header`, `stats`, `bootcamp` and `missions`. */
    gradients: {
      header: gradient(primary, mix(primary, deep, 0.7)),
      stats: gradient(highlight, mix(highlight, deep, 0.5)),
      bootcamp: gradient(deep, primary),
      cardtint: gradient(withOpacity(deep, 0.25), withOpacity(deep, 0.85)),
      missions: { ...gradient(mix(primary, deep, 0.62), deep), underlay: gradient(withOpacity(deep, 0), deep) },
    },
    calendar: {
      planned: '#BBBBBB',
      performed: '#2E9E4F',
      missed: error,
      notations: '#222222',
      /** The selected day's fill and today's outline. */
      backgroundDay: primary,
      /** The same in the day strip. */
      stripDay: own.chosen ?? highlight,
      weekTitle: quiet,
      disabled: grey,
    },
    /** Ten steps from light to dark. */
    circleGraphColors: [
      ...[0.85, 0.68, 0.51, 0.34, 0.17, 0].map((amount) => mix(primary, white, amount)),
      ...[0.25, 0.5, 0.75, 1].map((amount) => mix(primary, deep, amount)),
    ],
    statistics: {
      ...graph,
      classes: own.chart ?? highlight,
      gym_workouts: accent,
      pt_workouts: deep,
      greyBackground: fill,
      selectedBackground: tint,
      polarColors: series,
      calendar: { lightBorder: border, tickLabel: quiet },
      dropDown: { menuBorder: border, menuText: ink },
      detailedChart: {
        check_ins: graph,
        minutes: graph,
        workouts: graph,
        distance: graph,
        steps: graph,
        weight_lifted: graph,
        weight: { graphColor: tint, strokeColor: primary },
        activities: { circleColor: fill, colors: series },
        groupLine: border,
        tickLabel: quiet,
        border,
        menuBorder: border,
        link: primary,
        indicator: highlight,
        emptyMeasurementLabel: quiet,
      },
    },
    discover,
  };
}

export type Colors = ReturnType<typeof createColors>;

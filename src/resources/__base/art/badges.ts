/*
 * Draws the small round buttons, tiles, map pins and markers, looked up by illustration name.
 * Badges with an icon come from a plate, set up in steps: first an outline and a choice of
 * colours, then the icon, and last the paint at drawing time. The icon travels as the drawing's
 * glyph, apart from the shapes. Buttons, pins and the round marker are made of shapes alone on the
 * same 48 by 48 square, while the step line has a wide format of its own.
 */
import type { LucideIcon } from 'lucide-react-native';
import ActivityIcon from 'lucide-react-native/icons/activity';
import BandageIcon from 'lucide-react-native/icons/bandage';
import BedIcon from 'lucide-react-native/icons/bed';
import BikeIcon from 'lucide-react-native/icons/bike';
import CalendarPlusIcon from 'lucide-react-native/icons/calendar-plus';
import DumbbellIcon from 'lucide-react-native/icons/dumbbell';
import FlagIcon from 'lucide-react-native/icons/flag';
import FootprintsIcon from 'lucide-react-native/icons/footprints';
import GaugeIcon from 'lucide-react-native/icons/gauge';
import HeartPulseIcon from 'lucide-react-native/icons/heart-pulse';
import PersonStandingIcon from 'lucide-react-native/icons/person-standing';
import PlusIcon from 'lucide-react-native/icons/plus';
import RouteIcon from 'lucide-react-native/icons/route';
import RulerIcon from 'lucide-react-native/icons/ruler';
import SmileIcon from 'lucide-react-native/icons/smile';
import SproutIcon from 'lucide-react-native/icons/sprout';
import StarIcon from 'lucide-react-native/icons/star';
import TrophyIcon from 'lucide-react-native/icons/trophy';
import WatchIcon from 'lucide-react-native/icons/watch';
import WeightIcon from 'lucide-react-native/icons/weight';
import type { Colors } from '../colors';
import type { IllustrationName } from '../illustrations';
import { type Artist, box, disc, fill, line, type Shape, soft, WHITE } from './drawing';

/**
 * Hands on the palette alone, so a tint asked for by the caller has no effect on these badges.
 */
const small =
  (draw: (colors: Colors) => Shape[]): Artist =>
  ({ colors }) => ({ size: [48, 48], shapes: draw(colors) });

/** An icon on a plate of its own, so that it reads on any ground. */
const plate =
  (d: string, pick: (colors: Colors) => [ground: string, ink: string]) =>
  (icon: LucideIcon): Artist =>
  ({ colors }) => {
    // The pair is read by position, ground first and ink second; both are strings, so the compiler
    // would not notice a swap.
    const [ground, color] = pick(colors);
    // A 26 wide icon leaves 11 on each side. Its corners lie about 18.4 from the middle, so they
    // stay within the round plate's radius of 24 too.
    return { size: [48, 48], shapes: [fill(d, ground)], glyph: { icon, x: 24, y: 24, size: 26, color } };
  };

const ROUND = disc(24, 24, 24);
const pale = plate(ROUND, ({ tint, primary }) => [tint, primary]);
const solid = plate(ROUND, ({ primary }) => [primary, WHITE]);
/** Outside services get a neutral tile: their logos are theirs. */
const tile = plate(box(0, 0, 48, 48, 12), ({ dark_background }) => [dark_background, WHITE]);

/**
 * The dark disc under the white one is larger and sits 0.6 lower, so its rim shows 0.3 at the top
 * and 1.5 at the bottom, like a soft shadow. The sign has to come last to lie on the white.
 */
const control = (sign: (color: string) => Shape) =>
  small(({ primary }) => [fill(disc(24, 24.6, 23.4), '#000000', 0.16), fill(disc(24, 24, 22.5), WHITE), sign(primary)]);

/**
 * The triangle spans 20 to 33 across, which looks off centre by its box but puts its centre of
 * gravity at about 24.3. The stroke adds 1.5 all round.
 */
const play = control((color) => soft('M20 16l13 8-13 8z', color, 3));

/**
 * An outline from line has no fill, so one is added to the same shape rather than drawing the path
 * twice. The head is a half circle about 24, 19, where the white dot also sits. The tip is at 24,
 * 46, not in the middle of the square, which matters when lining a pin up with a place.
 */
const pin = (pick: (colors: Colors) => string) =>
  small((colors) => [
    { ...line('M24 46C14 35 8 28 8 19a16 16 0 0 1 32 0c0 9-6 16-16 27z', WHITE, 2), fill: pick(colors) },
    fill(disc(24, 19, 6), WHITE),
  ]);

export const badges: Record<IllustrationName<'badge'>, Artist> = {
  add_activity_button: solid(PlusIcon),
  add_activity_competition: pale(TrophyIcon),
  add_activity_training: pale(DumbbellIcon),
  log_feeling: pale(SmileIcon),
  log_injury: pale(BandageIcon),
  log_measurement: pale(RulerIcon),
  log_rest: pale(BedIcon),
  log_steps: pale(FootprintsIcon),
  log_weight: pale(WeightIcon),
  popup_exercise: pale(DumbbellIcon),
  popup_injury: pale(BandageIcon),
  popup_measurements: pale(RulerIcon),
  popup_plan: pale(CalendarPlusIcon),
  popup_rest: pale(BedIcon),
  popup_shape: pale(SmileIcon),
  popup_steps: pale(FootprintsIcon),
  popup_weight: pale(WeightIcon),
  rank_notation_star: pale(StarIcon),
  round_flag: solid(FlagIcon),
  lifo: solid(SproutIcon),
  play_big: play,
  play_button: play,
  pause_button: control((color) => fill(box(16, 15, 6, 18, 2) + box(26, 15, 6, 18, 2), color)),
  start_marker: pin(({ green }) => green),
  red_end_marker: pin(({ error }) => error),
  grey_end_marker: pin(({ grey }) => grey),
  current_marker: pin(({ primary }) => primary),
  round_marker: small(({ primary }) => [fill(disc(24, 24, 22), WHITE), line(disc(24, 24, 14), primary, 9)]),
  // The control point at -10 lies outside the drawing, but the curve itself rises no higher than y
  // 4. Dashes of 0.1 with gaps of 7 count on round line ends to appear as dots.
  step_line: ({ colors }) => ({
    size: [85, 21],
    shapes: [{ ...line('M3 18Q42-10 82 18', colors.primary, 2.5), dash: '0.1 7' }],
  }),
  apple_health: tile(HeartPulseIcon),
  google_fit: tile(ActivityIcon),
  runkeeper: tile(RouteIcon),
  fitbit: tile(FootprintsIcon),
  garmin: tile(WatchIcon),
  withings: tile(WeightIcon),
  mapmyfitness: tile(BikeIcon),
  polar: tile(GaugeIcon),
  inbody_logo: plate(box(0, 0, 48, 48, 12), ({ inbody_red }) => [inbody_red, WHITE])(PersonStandingIcon),
};

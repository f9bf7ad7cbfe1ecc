/*
 * Maps the picture names used across the app to Lucide icons, with a colour role and a drawing
 * weight where the plain icon is not enough. `findImage` in `style.ts` reads the tables last: a
 * file from the look wins, then an illustration of that name, then an entry of `highFive` if the
 * look sets `highFives`, and at the end `icons`. The keys of `icons` also form part of the
 * `ImageName` type, so the table decides which names compile. Each shape is imported from its own
 * path, because the package's root would bring in the whole icon set.
 */
import type { LucideIcon } from 'lucide-react-native';
import ArrowLeftIcon from 'lucide-react-native/icons/arrow-left';
import ArrowRightIcon from 'lucide-react-native/icons/arrow-right';
import BanIcon from 'lucide-react-native/icons/ban';
import BellIcon from 'lucide-react-native/icons/bell';
import BellDotIcon from 'lucide-react-native/icons/bell-dot';
import BikeIcon from 'lucide-react-native/icons/bike';
import BookmarkIcon from 'lucide-react-native/icons/bookmark';
import CakeIcon from 'lucide-react-native/icons/cake';
import CalendarCheckIcon from 'lucide-react-native/icons/calendar-check';
import CalendarDaysIcon from 'lucide-react-native/icons/calendar-days';
import ChartNoAxesColumnIncreasingIcon from 'lucide-react-native/icons/chart-no-axes-column-increasing';
import CheckIcon from 'lucide-react-native/icons/check';
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import ChevronLeftIcon from 'lucide-react-native/icons/chevron-left';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import CircleIcon from 'lucide-react-native/icons/circle';
import CircleAlertIcon from 'lucide-react-native/icons/circle-alert';
import CircleUserRoundIcon from 'lucide-react-native/icons/circle-user-round';
import ClockIcon from 'lucide-react-native/icons/clock';
import CreditCardIcon from 'lucide-react-native/icons/credit-card';
import DumbbellIcon from 'lucide-react-native/icons/dumbbell';
import EllipsisIcon from 'lucide-react-native/icons/ellipsis';
import FileTextIcon from 'lucide-react-native/icons/file-text';
import FlagIcon from 'lucide-react-native/icons/flag';
import FlameIcon from 'lucide-react-native/icons/flame';
import FolderIcon from 'lucide-react-native/icons/folder';
import FootprintsIcon from 'lucide-react-native/icons/footprints';
import GiftIcon from 'lucide-react-native/icons/gift';
import GlobeIcon from 'lucide-react-native/icons/globe';
import HandIcon from 'lucide-react-native/icons/hand';
import HeartIcon from 'lucide-react-native/icons/heart';
import HourglassIcon from 'lucide-react-native/icons/hourglass';
import HouseIcon from 'lucide-react-native/icons/house';
import ImagePlusIcon from 'lucide-react-native/icons/image-plus';
import InfoIcon from 'lucide-react-native/icons/info';
import LayoutGridIcon from 'lucide-react-native/icons/layout-grid';
import ListIcon from 'lucide-react-native/icons/list';
import ListChecksIcon from 'lucide-react-native/icons/list-checks';
import MailIcon from 'lucide-react-native/icons/mail';
import MapPinIcon from 'lucide-react-native/icons/map-pin';
import MaximizeIcon from 'lucide-react-native/icons/maximize';
import MessageCircleIcon from 'lucide-react-native/icons/message-circle';
import MinusIcon from 'lucide-react-native/icons/minus';
import MonitorPlayIcon from 'lucide-react-native/icons/monitor-play';
import NewspaperIcon from 'lucide-react-native/icons/newspaper';
import PauseIcon from 'lucide-react-native/icons/pause';
import PhoneIcon from 'lucide-react-native/icons/phone';
import PlayIcon from 'lucide-react-native/icons/play';
import PlusIcon from 'lucide-react-native/icons/plus';
import RepeatIcon from 'lucide-react-native/icons/repeat';
import RocketIcon from 'lucide-react-native/icons/rocket';
import RouteIcon from 'lucide-react-native/icons/route';
import RulerIcon from 'lucide-react-native/icons/ruler';
import SearchIcon from 'lucide-react-native/icons/search';
import SendHorizontalIcon from 'lucide-react-native/icons/send-horizontal';
import ShareIcon from 'lucide-react-native/icons/share';
import ShoppingBagIcon from 'lucide-react-native/icons/shopping-bag';
import SlidersHorizontalIcon from 'lucide-react-native/icons/sliders-horizontal';
import SmartphoneIcon from 'lucide-react-native/icons/smartphone';
import SmileIcon from 'lucide-react-native/icons/smile';
import StarIcon from 'lucide-react-native/icons/star';
import TagIcon from 'lucide-react-native/icons/tag';
import TicketIcon from 'lucide-react-native/icons/ticket';
import TimerIcon from 'lucide-react-native/icons/timer';
import TrashIcon from 'lucide-react-native/icons/trash';
import TriangleAlertIcon from 'lucide-react-native/icons/triangle-alert';
import TrophyIcon from 'lucide-react-native/icons/trophy';
import UserRoundIcon from 'lucide-react-native/icons/user-round';
import UsersRoundIcon from 'lucide-react-native/icons/users-round';
import UtensilsIcon from 'lucide-react-native/icons/utensils';
import VenusAndMarsIcon from 'lucide-react-native/icons/venus-and-mars';
import WeightIcon from 'lucide-react-native/icons/weight';
import XIcon from 'lucide-react-native/icons/x';

/**
 * One entry of the tables below, and one of the three forms that `imageOf` can return. The other
 * two are objects with `illustration` or `file`, so the `icon` key is what tells this form apart
 * and has to stay required. An entry holds roles, not colour values, which lets the same table
 * serve every palette. Leaving out `tone`, `weight` and `hasDot` gives the ordinary icon, as for
 * `search`. A caller's own colour goes before `tone`, so a tone must not be the only thing that
 * carries a meaning where callers pass colours.
 */
export type Icon = {
  /** A function, so that a start runs only the modules of the icons that it draws. */
  icon: () => LucideIcon;
  /** The colour it has unless the caller gives one; the ordinary icon colour by default. */
  tone?: 'primary' | 'quiet' | 'idle' | 'error' | 'gold';
  /**
   * One choice or none, so an icon cannot be bold and filled at once. It often is all that
   * separates two names with the same shape: `arrow_right` and `arrow_right_bold` both return
   * `ChevronRightIcon`, and only the second has a weight. For states it works together with
   * `tone`: `favourites` is a plain heart, while `favourites_filled` is the same heart with
   * `filled` and the `error` tone. `star` and `star_inactive` are both filled, so there the tone
   * alone, `gold` or `idle`, shows the difference.
   */
  weight?: 'bold' | 'filled';
  /** Whether the ring at its upper right is a dot in the colour of what is new. */
  hasDot?: boolean;
};

/**
 * Several names may share a shape, as `time` and `tiny_clock` do, so that one use can change
 * without the others. `satisfies` checks each entry but keeps the exact keys; a `Record<string,
 * Icon>` annotation would widen `keyof typeof icons` to `string`, and misspelt names would
 * compile. Removing a boost name also breaks the check on `highFive`, whose keys must exist here.
 * An entry there replaces the one here whole, without merging: `boost_active` has to repeat `tone:
 * 'primary'` for its hand, or it would fall back to the ordinary colour. The order of entries has
 * no effect.
 */
export const icons = {
  arrow_right: { icon: () => ChevronRightIcon },
  arrow_right_bold: { icon: () => ChevronRightIcon, weight: 'bold' },
  arrow_right_black: { icon: () => ChevronRightIcon },
  arrow_left_black: { icon: () => ChevronLeftIcon },
  arrow_left_long: { icon: () => ArrowLeftIcon },
  arrow_right_long: { icon: () => ArrowRightIcon },
  arrow_down_black: { icon: () => ChevronDownIcon },
  down_arrow: { icon: () => ChevronDownIcon },
  grey_down_arrow: { icon: () => ChevronDownIcon, tone: 'quiet' },
  disclosure_small: { icon: () => ChevronRightIcon, tone: 'quiet' },
  // Single, as at every other link.
  double_arrow: { icon: () => ChevronRightIcon },
  back_icon: { icon: () => ChevronLeftIcon },
  title_bar_menu: { icon: () => EllipsisIcon },
  search: { icon: () => SearchIcon },
  cross: { icon: () => XIcon },
  close: { icon: () => XIcon },
  bin: { icon: () => TrashIcon },
  plus: { icon: () => PlusIcon },
  add: { icon: () => PlusIcon },
  minus: { icon: () => MinusIcon },
  dash: { icon: () => MinusIcon, tone: 'quiet' },
  filter: { icon: () => SlidersHorizontalIcon },
  checkmark: { icon: () => CheckIcon, weight: 'bold' },
  info: { icon: () => InfoIcon },
  info_button: { icon: () => InfoIcon },
  notice_icon: { icon: () => CircleAlertIcon },
  notice_dot: { icon: () => CircleIcon, tone: 'error', weight: 'filled' },
  warning: { icon: () => TriangleAlertIcon },
  wait: { icon: () => HourglassIcon },
  share: { icon: () => ShareIcon },
  share_grey: { icon: () => ShareIcon, tone: 'quiet' },
  send_arrow: { icon: () => SendHorizontalIcon },
  list_view: { icon: () => ListIcon },
  grid_view: { icon: () => LayoutGridIcon },
  fullscreen: { icon: () => MaximizeIcon },
  repeat: { icon: () => RepeatIcon },
  bookmark: { icon: () => BookmarkIcon },
  folder: { icon: () => FolderIcon },
  file: { icon: () => FileTextIcon },
  mail: { icon: () => MailIcon },
  phone: { icon: () => PhoneIcon },
  globe: { icon: () => GlobeIcon },
  bell: { icon: () => BellIcon },
  notifications: { icon: () => BellIcon },
  notifications_active: { icon: () => BellDotIcon, hasDot: true },
  add_image_icon: { icon: () => ImagePlusIcon },
  upload_images: { icon: () => ImagePlusIcon },
  my_profile: { icon: () => CircleUserRoundIcon },
  account: { icon: () => CircleUserRoundIcon },
  account_name: { icon: () => UserRoundIcon },
  account_birthday: { icon: () => CakeIcon },
  account_weight: { icon: () => WeightIcon },
  account_length: { icon: () => RulerIcon },
  account_gender: { icon: () => VenusAndMarsIcon },
  tabbar_home: { icon: () => HouseIcon },
  tabbar_missions: { icon: () => FlagIcon },
  wl_tabbar_challenges: { icon: () => TrophyIcon },
  tabbar_workout: { icon: () => DumbbellIcon },
  tabbar_news: { icon: () => NewspaperIcon },
  tabbar_shop: { icon: () => ShoppingBagIcon },
  tabbar_online: { icon: () => MonitorPlayIcon },
  tabbar_training: { icon: () => CalendarDaysIcon },
  tabbar_social: { icon: () => UsersRoundIcon },
  tabbar_me: { icon: () => UserRoundIcon },
  tabbar_bookings: { icon: () => CalendarCheckIcon },
  tabbar_more: { icon: () => EllipsisIcon },
  tabbar_notifications: { icon: () => BellIcon },
  tabbar_gym: { icon: () => MapPinIcon },
  calendar: { icon: () => CalendarDaysIcon },
  calendar_color: { icon: () => CalendarDaysIcon, tone: 'primary' },
  coaching_calendar: { icon: () => CalendarDaysIcon },
  statistic_calendar: { icon: () => CalendarDaysIcon },
  booking_calendar: { icon: () => CalendarDaysIcon },
  booking_check: { icon: () => CheckIcon, weight: 'bold' },
  booking_discount: { icon: () => TagIcon },
  booking_ticket: { icon: () => TicketIcon },
  booking_giftcard: { icon: () => GiftIcon },
  booking_swish: { icon: () => SmartphoneIcon },
  booking_creditcard: { icon: () => CreditCardIcon },
  credit_card: { icon: () => CreditCardIcon },
  membership: { icon: () => CreditCardIcon },
  my_pages: { icon: () => GlobeIcon },
  reward: { icon: () => GiftIcon },
  price: { icon: () => TagIcon },
  pricetag: { icon: () => TagIcon },
  add_on: { icon: () => PlusIcon },
  time: { icon: () => ClockIcon },
  tiny_clock: { icon: () => ClockIcon },
  workout_info_icon_time: { icon: () => ClockIcon },
  workout_info_icon_map: { icon: () => MapPinIcon },
  workout_info_icon_trainer: { icon: () => UserRoundIcon },
  duration: { icon: () => TimerIcon },
  stat_time: { icon: () => TimerIcon },
  lap_icon: { icon: () => RepeatIcon },
  distance: { icon: () => RouteIcon },
  kcal: { icon: () => FlameIcon },
  level: { icon: () => ChartNoAxesColumnIncreasingIcon },
  steps: { icon: () => FootprintsIcon },
  scale: { icon: () => WeightIcon },
  smiley: { icon: () => SmileIcon },
  exercycle: { icon: () => BikeIcon },
  workouts: { icon: () => DumbbellIcon },
  equipment: { icon: () => DumbbellIcon },
  tasks: { icon: () => ListChecksIcon },
  tests: { icon: () => ListChecksIcon },
  attendance: { icon: () => UsersRoundIcon },
  social: { icon: () => UsersRoundIcon },
  diet_plan: { icon: () => UtensilsIcon },
  nutrition: { icon: () => UtensilsIcon },
  boost_icon: { icon: () => RocketIcon },
  boost_small: { icon: () => RocketIcon },
  boost_active: { icon: () => RocketIcon, tone: 'primary', weight: 'filled' },
  boost_inactive: { icon: () => RocketIcon },
  boost_small_active: { icon: () => RocketIcon, tone: 'primary', weight: 'filled' },
  comments: { icon: () => MessageCircleIcon },
  comments_small: { icon: () => MessageCircleIcon },
  comments_small_active: { icon: () => MessageCircleIcon, tone: 'primary', weight: 'filled' },
  favourites: { icon: () => HeartIcon },
  favourites_filled: { icon: () => HeartIcon, tone: 'error', weight: 'filled' },
  star: { icon: () => StarIcon, tone: 'gold', weight: 'filled' },
  star_inactive: { icon: () => StarIcon, tone: 'idle', weight: 'filled' },
  play_button_no_shadow: { icon: () => PlayIcon, weight: 'filled' },
  pause_button_no_shadow: { icon: () => PauseIcon, weight: 'filled' },
  avatar_part_none: { icon: () => BanIcon, tone: 'quiet' },
} satisfies Record<string, Icon>;

/** What a "High Five" shows in place of a boost. */
export const highFive = {
  boost_icon: { icon: () => HandIcon },
  boost_small: { icon: () => HandIcon },
  boost_active: { icon: () => HandIcon, tone: 'primary', weight: 'bold' },
  boost_inactive: { icon: () => HandIcon },
  boost_small_active: { icon: () => HandIcon, tone: 'primary', weight: 'bold' },
} satisfies Partial<Record<keyof typeof icons, Icon>>;

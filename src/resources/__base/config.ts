import type { TextKey } from '@/i18n/types';
import type { DeepPartial } from '@/lib/records';

export type TabKey =
  | 'training'
  | 'discover'
  | 'social'
  | 'challenges'
  | 'shop'
  | 'notifications'
  | 'home'
  | 'me'
  | 'menu'
  | 'profile'
  | 'missions'
  | 'myGym'
  | 'onboarding'
  | 'brpbooking'
  | 'vdl_gym'
  | 'marvohome'
  | 'marvostore'
  | 'marvomytraining'
  | 'fendrahome'
  | 'fendrastore'
  | 'fendrabookings'
  | 'fendragamification'
  | 'fendramytraining'
  | 'fendrasocial'
  | 'wl_home'
  | 'wl_training'
  | 'wl_store'
  | 'wl_me'
  | 'qn_home'
  | 'qn_articles'
  | 'qn_store';

export interface TabEntry {
  key: TabKey;
  /** A translation key, or a text that reads the same in every language. */
  title: TextKey | { plain: string };
  /** What the menu passes when it opens a tab that did not fit in the bar. */
  params?: { showBack?: boolean };
  /** False builds the tab together with the bar instead of at its first visit. */
  lazy?: boolean;
}

export interface Switches {
  tabs: readonly TabEntry[];
  /** Picks the router; absent in the editions of the main one. */
  customStack?: 'genericWL' | 'letters';
  shopId: number | string;
  /** The notation types that diary lists ask for, separated by commas. */
  enabledNotationTypes: string;
  showKcal: boolean;
  showStaticTutorial: boolean;
  legacyFacebookLogin: boolean;
  legacyFacebookSignup: boolean;
  signinConsent: boolean;
  signupConsent: boolean;
  openPdfInApp: boolean;
  useNavbar: boolean;
  useQuickConnect: boolean;
  useZezoDevFunctions: boolean;
  enableGymBookings: boolean;
  /** The gym to whose own system members connect, where there is only one. */
  gymId?: number;
  enableShopMenu: boolean;
  enableStoreFront: boolean;
  enableChannelSelector: boolean;
  enableNewsInStore: boolean;
  wlUseShopFilters: boolean;
  groupAdminIds: readonly number[];
  brpBookingsConfig: { enableGymFilters: boolean };
}

export type StatisticKey =
  | 'minutes_trained'
  | 'workouts'
  | 'distance'
  | 'steps'
  | 'weight_lifted'
  | 'weight_lifted&distance'
  | 'top_activities'
  | 'top_learning_activities'
  | 'form'
  | 'measurements'
  | 'weight'
  | 'check_ins'
  | 'zezo_streaks'
  | 'tests';

export interface StatisticsCardList {
  items: StatisticKey[];
  hidden: StatisticKey[];
}

/** An edition states only what differs from the base. Null says that it has no default statistics cards. */
export interface EditionConfig {
  config: DeepPartial<Switches>;
  statisticsConfig?: StatisticsCardList | null;
}

const titles = {
  training: 'tabbar.my_training_title',
  discover: 'tabbar.discover_title',
  social: 'tabbar.social_title',
  challenges: 'tabbar.challenges_title',
  shop: 'tabbar.store_title',
  notifications: 'tabbar.notifications_title',
  home: 'tabbar.home_title',
  me: 'tabbar.me_title',
  menu: 'tabbar.menu_title',
  profile: 'tabbar.me_title',
  missions: 'tabbar.missions_title',
  myGym: 'tabbar.gym_title',
  onboarding: 'onboarding.welcome',
  brpbooking: 'gym.book_button',
  vdl_gym: 'tabbar.gym_title',
  marvohome: 'tabbar.gym_title',
  marvostore: 'tabbar.store_title',
  marvomytraining: 'tabbar.my_training_title',
  fendrahome: 'tabbar.home_title',
  fendrastore: { plain: 'Online' },
  fendrabookings: 'gym.bookings',
  fendragamification: 'tabbar.gamification_title',
  fendramytraining: 'tabbar.my_training_title',
  fendrasocial: 'tabbar.social_title',
  wl_home: 'tabbar.home_title',
  wl_training: 'tabbar.my_training_title',
  wl_store: 'tabbar.store_title',
  wl_me: 'tabbar.me_title',
  qn_home: 'tabbar.home',
  qn_articles: 'tabbar.articles',
  qn_store: 'tabbar.store',
} satisfies Record<TabKey, TabEntry['title']>;

/** A tab under its usual title. */
export const tab = (key: TabKey, differences?: Partial<TabEntry>): TabEntry => ({
  key,
  title: titles[key],
  params: { showBack: true },
  ...differences,
});

export const genericTabs = [tab('wl_training'), tab('wl_store'), tab('social'), tab('challenges')];

export const baseConfig: Switches = {
  tabs: [tab('training'), tab('discover'), tab('social'), tab('challenges')],
  shopId: 108,
  enabledNotationTypes: 'workout,steps,image,test,weight,task,measure,feeling,injury',
  showKcal: true,
  showStaticTutorial: true,
  legacyFacebookLogin: true,
  legacyFacebookSignup: true,
  signinConsent: true,
  signupConsent: true,
  openPdfInApp: true,
  useNavbar: false,
  useQuickConnect: true,
  useZezoDevFunctions: false,
  enableGymBookings: false,
  enableShopMenu: true,
  enableStoreFront: true,
  enableChannelSelector: false,
  enableNewsInStore: false,
  wlUseShopFilters: false,
  groupAdminIds: [],
  brpBookingsConfig: { enableGymFilters: true },
};

export const baseStatisticsConfig: StatisticsCardList = {
  items: ['minutes_trained', 'workouts', 'weight_lifted&distance', 'top_activities', 'steps', 'form', 'weight'],
  hidden: ['measurements', 'tests'],
};

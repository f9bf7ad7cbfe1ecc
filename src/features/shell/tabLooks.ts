/*
 * Decides which icon, title and notification dot a bottom tab gets. The table is built once, when
 * the module loads, so the edition and the configured tabs are read at that moment. lookOfTab then
 * merges a row of it with the tab's own entry and turns the title into text.
 */
import { config } from '@/config/config';
import { BREKKO, TELMARK } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { TabEntry, TabKey } from '@/resources/__base/config';

interface TabLook {
  icon: ImageName;
  /** In place of the title that the edition lists the tab under. */
  title?: TabEntry['title'];
  /** Carries a dot while there are unread notifications. */
  dot?: boolean;
}

/**
 * Shared by two keys of the table below, so a change here reaches both.
 */
const social: TabLook = isWL(BREKKO)
  ? { icon: 'tabbar_home', title: 'tabbar.home_title', dot: true }
  : { icon: 'tabbar_social' };

/**
 * Partial, since a key may go without a look. The menu carries a dot only if the configured tabs
 * include notifications.
 */
const looks: Partial<Record<TabKey, TabLook>> = {
  home: { icon: 'tabbar_home' },
  training: { icon: 'tabbar_workout' },
  discover: { icon: 'tabbar_news' },
  shop: { icon: isWL(TELMARK) ? 'tabbar_news' : 'tabbar_shop' },
  social,
  challenges: { icon: 'wl_tabbar_challenges' },
  missions: { icon: 'tabbar_missions' },
  me: { icon: 'tabbar_me' },
  profile: { icon: 'tabbar_me' },
  menu: { icon: 'tabbar_more', dot: config.tabs.some(({ key }) => key === 'notifications') },
  notifications: { icon: 'tabbar_notifications', dot: true },
  vdl_gym: { icon: 'tabbar_gym' },
  brpbooking: { icon: 'tabbar_bookings' },
  marvohome: { icon: 'tabbar_gym', dot: true },
  marvostore: { icon: 'tabbar_workout' },
  marvomytraining: { icon: 'calendar' },
  fendrahome: { icon: 'tabbar_home', dot: true },
  fendrastore: { icon: 'tabbar_online' },
  fendrabookings: { icon: 'tabbar_bookings' },
  fendragamification: { icon: 'tabbar_missions' },
  fendramytraining: { icon: 'tabbar_training' },
  fendrasocial: social,
  wl_home: { icon: 'tabbar_home' },
  wl_training: { icon: 'tabbar_workout' },
  wl_store: { icon: 'tabbar_shop' },
  wl_me: { icon: 'tabbar_me' },
  qn_home: { icon: 'tabbar_home' },
  qn_articles: { icon: 'tabbar_news' },
  qn_store: { icon: 'tabbar_shop' },
};

/** A tab without a look has no icon. */
export function lookOfTab(tab: TabEntry): { title: string; icon?: ImageName; dot?: boolean } {
  // The tab's own title is used only where the look names none. With no look at all, the title is
  // the only thing returned.
  const { title = tab.title, ...look } = looks[tab.key] ?? {};
  // A string is a translation key, while an object holds its text in plain, which is used
  // untranslated.
  return { ...look, title: typeof title === 'string' ? strings(title) : title.plain };
}

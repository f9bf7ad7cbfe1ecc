/*
 * Gathers the English sections into one table by handing them to tableOf. common goes in directly
 * as the first argument, while the other sections go in as functions, so each of those objects is
 * read only when its function is called. The imports are static, so the modules themselves are
 * still loaded along with this one.
 */
import { tableOf } from '@/i18n/tableOf';
import { booking } from './booking';
import { calendar_sections } from './calendar';
import { campaign_challenge, challenges } from './challenges';
import { common, day, errors, month, tutorial, weekdays } from './common';
import { form, notations } from './diary';
import { gamification, mission, zezo } from './gamification';
import { gym } from './gym';
import { home } from './home';
import { chat } from './inbox';
import { log_activity } from './logging';
import { news } from './news';
import { onboarding } from './onboarding';
import { workout } from './player';
import { imagepicker } from './popups';
import { quick_connect } from './settings';
import { codepush, tabbar } from './shell';
import { discover, favorites, filters, pt_online, receipts, shop } from './shop';
import { consent, start } from './signIn';
import { social } from './social';
import { statistics } from './statistics';
import { vdl } from './studio';
import { tests } from './surveys';
import { usertemplates } from './workouts';

/**
 * Each key names a section, and its function returns the import of the same name. A new section
 * needs both an import and an entry here, since an import alone does not reach tableOf.
 */
export const translationsEn = tableOf(common, {
  tabbar: () => tabbar,
  calendar_sections: () => calendar_sections,
  discover: () => discover,
  vdl: () => vdl,
  codepush: () => codepush,
  start: () => start,
  gym: () => gym,
  news: () => news,
  favorites: () => favorites,
  usertemplates: () => usertemplates,
  home: () => home,
  statistics: () => statistics,
  // Imported from ./player, so the module name does not match the section key.
  workout: () => workout,
  tutorial: () => tutorial,
  shop: () => shop,
  social: () => social,
  mission: () => mission,
  challenges: () => challenges,
  campaign_challenge: () => campaign_challenge,
  zezo: () => zezo,
  imagepicker: () => imagepicker,
  onboarding: () => onboarding,
  receipts: () => receipts,
  log_activity: () => log_activity,
  pt_online: () => pt_online,
  tests: () => tests,
  consent: () => consent,
  form: () => form,
  booking: () => booking,
  errors: () => errors,
  filters: () => filters,
  weekdays: () => weekdays,
  day: () => day,
  month: () => month,
  // Reaches the table through ./settings.
  quick_connect: () => quick_connect,
  gamification: () => gamification,
  chat: () => chat,
  notations: () => notations,
});

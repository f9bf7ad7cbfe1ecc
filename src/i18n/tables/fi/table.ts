/*
 * Assembles the Finnish sections into a single Translation object. Each import path decides which
 * module supplies a section: chat comes from './inbox' and codepush from './shell', so edits must
 * be made there to show up here.
 */
import type { Translation } from '@/i18n/types';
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
 * The common entries are spread first, so a section named below replaces a common entry with the
 * same key. Shorthand properties make each imported name the lookup key, so renaming an export
 * changes the key too.
 */
export const translationsFi: Translation = {
  ...common,
  tabbar,
  calendar_sections,
  discover,
  vdl,
  codepush,
  start,
  gym,
  news,
  favorites,
  usertemplates,
  home,
  statistics,
  workout,
  tutorial,
  shop,
  social,
  mission,
  challenges,
  campaign_challenge,
  zezo,
  imagepicker,
  onboarding,
  receipts,
  log_activity,
  pt_online,
  tests,
  consent,
  form,
  booking,
  errors,
  filters,
  weekdays,
  day,
  month,
  quick_connect,
  gamification,
  chat,
  notations,
};

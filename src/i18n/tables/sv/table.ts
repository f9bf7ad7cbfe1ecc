/*
 * Gathers the Swedish sections into the one table that the language is read from. Each import is a
 * section object, and its name becomes the first part of the dotted keys, so day gives day.monday.
 * The texts of common are the exception: they are spread out and have no section name in front.
 */
import type { Translation } from '@/i18n/types';
import { booking } from './booking';
import { calendar_sections } from './calendar_sections';
import { campaign_challenge } from './campaign_challenge';
import { challenges } from './challenges';
import { chat } from './chat';
import { codepush } from './codepush';
import { common } from './common';
import { consent } from './consent';
import { day } from './day';
import { discover } from './discover';
import { errors } from './errors';
import { favorites } from './favorites';
import { filters } from './filters';
import { form } from './form';
import { gamification } from './gamification';
import { gym } from './gym';
import { home } from './home';
import { imagepicker } from './imagepicker';
import { log_activity } from './log_activity';
import { mission } from './mission';
import { month } from './month';
import { news } from './news';
import { notations } from './notations';
import { onboarding } from './onboarding';
import { pt_online } from './pt_online';
import { quick_connect } from './quick_connect';
import { receipts } from './receipts';
import { shop } from './shop';
import { social } from './social';
import { start } from './start';
import { statistics } from './statistics';
import { tabbar } from './tabbar';
import { tests } from './tests';
import { tutorial } from './tutorial';
import { usertemplates } from './usertemplates';
import { vdl } from './vdl';
import { weekdays } from './weekdays';
import { workout } from './workout';
import { zezo } from './zezo';

/**
 * common is spread first, so a section listed below would replace a common text with the same key.
 * The shorthand entries tie each constant's name to its section key, and renaming one changes
 * every path under it. All keys of Translation are optional, so a section left out here still
 * compiles.
 */
export const translationsSv: Translation = {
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

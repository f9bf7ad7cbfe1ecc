import { type Nested, route } from '../route';

export const lettersRoutes = {
  /** The two tabs carry the names of their first screens. */
  qn_home: route<Nested | undefined>(),
  qn_articles: route<Nested | undefined>(),
  qn_letter: route<object | undefined>(),
  qn_create_letter_part: route<object | undefined>(),
  qn_my_letter: route<object | undefined>(),
  qn_create_diary_post: route<object | undefined>(),
  qn_read_diary_post: route<object | undefined>(),
  qn_my_letters: route(),
  qn_help_guide: route(),
  qn_faq: route(),
};

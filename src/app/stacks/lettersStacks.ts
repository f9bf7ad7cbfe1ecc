import * as groups from './groups';
import { notificationsStack, sharedStacks } from './sharedStacks';
import { type StackTables, stack } from './stack';

export const lettersStacks: StackTables = {
  profileScene: sharedStacks.profileScene,
  myPages: sharedStacks.myPages,
  login: stack([...groups.signIn, 'start'], 'screens'),
  notifications: notificationsStack(),
  qn_home: stack([
    'qn_home',
    'qn_letter',
    'qn_create_letter_part',
    'qn_create_diary_post',
    'qn_read_diary_post',
    'qn_help_guide',
    'qn_faq',
    'notation',
    'chat',
    'group',
    'pdf_viewer',
    'product',
    ...groups.coaching,
  ]),
  qn_articles: stack(['qn_articles', 'notation', 'news']),
  qn_store: stack(['store_start', ...groups.shopPages], 'screens'),
};

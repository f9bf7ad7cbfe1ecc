/*
 * Lays out the stacks of the letters router, each an ordered list of routes that starts at its
 * first, with two tables taken ready-made from sharedStacks.
 */
import { qnRouteNames as qn } from '@/navigation/Routes';
import * as groups from './groups';
import { notificationsStack, sharedStacks } from './sharedStacks';
import { type StackTables, stack } from './stack';

/**
 * There is no `navbar` here, so rootRows leaves that row out.
 */
export const lettersStacks: StackTables = {
  profileScene: sharedStacks.profileScene,
  myPages: sharedStacks.myPages,
  login: stack([...groups.signIn, 'start'], 'screens'),
  notifications: notificationsStack(),
  qn_home: stack([
    qn.qn_home,
    qn.qn_letter,
    qn.qn_create_letter_part,
    qn.qn_create_diary_post,
    qn.qn_read_diary_post,
    qn.qn_help_guide,
    qn.qn_faq,
    qn.notation,
    qn.chat,
    qn.group,
    'pdf_viewer',
    qn.product,
    ...groups.coaching,
  ]),
  qn_articles: stack(['qn_articles', qn.notation, 'news']),
  qn_store: stack(['store_start', ...groups.shopPages], 'screens'),
};

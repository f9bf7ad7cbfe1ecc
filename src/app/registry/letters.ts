/*
 * Declares the letter and diary post screens, whose routes share the prefix qn_. QNHomeScene is
 * the entry point: it opens a letter, the questions page, a new post and the shared diary routes,
 * along with product, chat and group from other areas. The deeper screens each open one further
 * step, such as MyLettersScene leading to qn_my_letter.
 */
import * as routes from '../stacks/groups';
import { area } from './area';

export const letters = area({
  screens: {
    QNHomeScene: () => import('@/features/letters/screens/QNHomeScene').then((m) => m.QNHomeScene),
    LetterScene: () => import('@/features/letters/screens/LetterScene').then((m) => m.LetterScene),
    // Listed by LetterScene alone among the screens here, so a part is created on top of the
    // letter it was opened from.
    CreateLetterPartScene: () =>
      import('@/features/letters/screens/CreateLetterPartScene').then((m) => m.CreateLetterPartScene),
    MyLettersScene: () => import('@/features/letters/screens/MyLettersScene').then((m) => m.MyLettersScene),
    MyLetterScene: () => import('@/features/letters/screens/MyLetterScene').then((m) => m.MyLetterScene),
    // Reached both from the home screen and from ReadDiaryPostScene, and leads on to the help
    // guide.
    CreateDiaryPostScene: () =>
      import('@/features/letters/screens/CreateDiaryPostScene').then((m) => m.CreateDiaryPostScene),
    ReadDiaryPostScene: () => import('@/features/letters/screens/ReadDiaryPostScene').then((m) => m.ReadDiaryPostScene),
    // HelpGuideScene and FaqScene are two exports of one module, so loading either of them brings
    // in both.
    HelpGuideScene: () => import('@/features/letters/screens/GuideScenes').then((m) => m.HelpGuideScene),
    FaqScene: () => import('@/features/letters/screens/GuideScenes').then((m) => m.FaqScene),
  },
  routes: {
    qn_home: 'QNHomeScene',
    qn_letter: 'LetterScene',
    qn_create_letter_part: 'CreateLetterPartScene',
    qn_my_letters: 'MyLettersScene',
    qn_my_letter: 'MyLetterScene',
    qn_create_diary_post: 'CreateDiaryPostScene',
    qn_read_diary_post: 'ReadDiaryPostScene',
    qn_help_guide: 'HelpGuideScene',
    qn_faq: 'FaqScene',
  },
  leadsTo: {
    QNHomeScene: [
      'qn_letter',
      'qn_faq',
      'qn_create_diary_post',
      'product',
      'chat',
      'group',
      'active_program_files',
      ...routes.diary,
    ],
    LetterScene: ['qn_create_letter_part'],
    MyLettersScene: ['qn_my_letter'],
    CreateDiaryPostScene: ['qn_help_guide'],
    ReadDiaryPostScene: ['qn_create_diary_post'],
  },
});

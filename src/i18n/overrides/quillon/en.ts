/*
 * Gives Quillon's English wording for a step-by-step program in which the user keeps a journal and
 * writes a letter in four parts, then may share it. The letter texts follow that path, from the
 * writing screen through the finished first step to the sharing confirmation and the
 * congratulations.
 */
import type { Override } from '@/i18n/types';

/**
 * The figure four is written out in both `letter_scene_description` and `share_disclaimer`, and
 * `step_one_done` names step 2 outright, so a change to the program's structure means editing
 * these by hand. `step`, `week` and `part` are bare words with no placeholder for a number. Under
 * `home`, `letters` is the singular "My letter" while `my_letters` is the plural, so the two are
 * easily mixed up.
 */
export const override = {
  tabbar: {
    home: 'My Program',
    store: 'Store',
    articles: 'Articles',
  },
  articles: {
    title: 'Articles',
  },
  home: {
    hi: 'Hi',
    tab_types: {
      program: 'My Program',
      diary: 'Journal',
    },
    chat: 'Chat',
    to_my_letters: 'To my letter',
    letters: 'My letter',
    toolbox: 'Mini Toolbox',
    tasks: 'My tasks',
    other: 'Other',
    no_tasks: 'There are no tasks available',
    step: 'Step',
    week: 'Week',
    help_guide: 'Help guide',
    faq: 'Join us for a live Q&A every week',
    my_letters: 'My letters',
  },
  diary: {
    write_title: 'Write a diary post',
    write_title_placeholder: 'Title...',
    write_content_placeholder: 'Write here...',
    edit: 'Edit',
    delete_question: 'Are you sure you want to delete this post?',
  },
  letter: {
    write_title: 'Write a letter',
    write_content_placeholder: 'Write here...',
    write_part: 'Write - Part',
    part: 'Part',
    write: 'Write',
    letter_scene_title: 'Write your letter',
    letter_scene_description: 'Your letter has four parts. Take them one at a time, at your own pace.',
    no_letter: 'No letter to be displayed',
    loading: 'Loading letter',
    step_one_done_title: 'Well done!',
    step_one_done: 'Well done for completing the first step.\n\nStep 2 of your program is now unlocked.',
    next_step: 'Take me to next step',
    share: 'Share my letter',
    share_disclaimer: 'You need to write all four parts before sharing your letter',
    share_description:
      'You can share your letter with others. Press the share button to send your letter if you want it to be shared',
    confirm: 'Are you really sure you want to share your letter? Everyone will be able to read it.',
    congrats: 'Congratulations!',
    congrats_description: 'You have written and shared your Quillon letter.',
    continue: 'Continue',
  },
  profile: {
    archive: 'Archive',
  },
} satisfies Override;

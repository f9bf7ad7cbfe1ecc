/**
 * Describes the shape of the texts that editions add, as types alone, with nothing left at run
 * time. The nesting mirrors the dotted keys that lookup splits: the first step picks a section and
 * each further step goes one record deeper. Fields are declared as required although an edition's
 * table may fill just some groups, as Brekko's tables do with brekko_id. Most leaves are plain
 * strings; the lists hold pairs, either of a code and its text or of a heading and its
 * explanation.
 */
type CodedText = readonly [code: string, text: string];

/** The keys that only editions' tables hold. A screen may read one only in an edition that has it. */
export type EditionTexts = {
  calendar: string;
  checked_in: string;
  empty_courses: string;
  /**
   * A link and not a wording. The Fendra tables build it with findGymsLink from a country code;
   * the shared English and Swedish texts both pass 'se', the German ones 'de'.
   */
  find_gyms_link: string;
  function_not_available: string;
  /**
   * The German Fendra table builds this with memberPagesLink; the texts shared by Fendra and
   * Kelstad do not hold it.
   */
  my_fendra_pages_link: string;
  my_membership: string;
  no_active_membership: string;
  no_planned_text: string;
  welcome: string;
  whats_new: string;
  articles: {
    title: string;
  };
  booking: {
    failed_to_open_title: string;
    failed_to_open_desc: string;
    cancel: string;
    install: string;
  };
  /**
   * Brekko's English and Swedish tables fill this whole group, so a key added here belongs in
   * both.
   */
  brekko_id: {
    connect_title: string;
    connect_description: string;
    connect_italics: string;
    connect: string;
    contact_us: string;
    web_title: string;
    web_done_title: string;
    web_done_text: string;
    error: string;
  };
  diary: {
    write_title: string;
    write_title_placeholder: string;
    write_content_placeholder: string;
    edit: string;
    delete_question: string;
    empty_title: string;
    empty_text: string;
    what_to_write: string;
  };
  /**
   * The shared chain texts and the German Fendra table fill this group completely, errors
   * included.
   */
  doorValidation: {
    title: string;
    qrtitle: string;
    description: string;
    validating: string;
    access_granted: string;
    retry: string;
    /**
     * One text for each way the door check can fail. A location permission that was not given and
     * one that was taken back have separate keys, as has GPS being switched off.
     */
    errors: {
      incorrect_qr_code: string;
      no_gps_permission: string;
      gps_disabled: string;
      gps_permissions_revoked: string;
      no_camera_access: string;
      unable_start_settings: string;
      /**
       * The age limit is written into the translations, 15 in each of them, so changing it means
       * editing every language.
       */
      age_error: string;
    };
  };
  /**
   * Edition tables hold more under home than is listed here: training_title, for one, is
   * overridden there but is not part of this type.
   */
  home: {
    button_rest: string;
    button_padelworkout: string;
    button_padelcompetition: string;
    button_rank: string;
    book_title: string;
    rank_notation_title: string;
    hi: string;
    tab_types: {
      diary: string;
    };
    chat: string;
    to_my_letters: string;
    letters: string;
    toolbox: string;
    tasks: string;
    other: string;
    no_tasks: string;
    step: string;
    week: string;
    help_guide: string;
    faq: string;
    my_letters: string;
    settings: {
      my_pages: string;
      find_gym: string;
      my_training_profile: string;
    };
  };
  letter: {
    /** Each a heading and what it is about. */
    help: (readonly [string, string])[];
    /**
     * Same pair shape as help. lookup fills placeholders in strings only and returns lists as they
     * stand, so a {{name}} inside a pair would be shown unfilled.
     */
    answers: (readonly [string, string])[];
    write_title: string;
    write_content_placeholder: string;
    write_part: string;
    part: string;
    part_hint: string;
    write: string;
    write_hint: string;
    letter_scene_title: string;
    letter_scene_description: string;
    letter: string;
    no_letter: string;
    no_letters: string;
    loading: string;
    step_one_done_title: string;
    step_one_done: string;
    next_step: string;
    later: string;
    share: string;
    share_disclaimer: string;
    share_description: string;
    confirm: string;
    congrats: string;
    congrats_description: string;
    continue: string;
    shared: string;
    shared_description: string;
  };
  letters_home: {
    my_program: string;
    my_challenge: string;
    intro: string;
    no_tasks_now: string;
    /**
     * Separate from the welcome at the top level: this one is read as letters_home.welcome.
     */
    welcome: string;
    welcome_text: string;
    promotion: string;
    get_started: string;
  };
  lifo: {
    /**
     * The group and this text share a name, so the full key is lifo.lifo.
     */
    lifo: string;
    description: string;
    choose_country_header: string;
    choose_country_text: string;
    instructions_intro: string;
    instructions_tutorial_1: string;
    instructions_tutorial_2: string;
    instructions_start_button: string;
    most: string;
    least: string;
    like_me: string;
    prev: string;
    next: string;
    send: string;
    survey_error: string;
    thanks: string;
    thanks_text: string;
    see_result: string;
    something_went_wrong: string;
    try_again: string;
    go_back: string;
    result: string;
    sg: string;
    ct: string;
    ch: string;
    ad: string;
    graph_top: string;
    graph_right: string;
    graph_bottom: string;
    graph_left: string;
    table_header_favorable: string;
    intention: string;
    behaviour: string;
    effect: string;
    sum: string;
  };
  menu: {
    booking: string;
    receipt_description: string;
  };
  ostavo: {
    not_subscriber_title: string;
    not_subscriber_text: string;
    recipes: string;
    no_messages: string;
  };
  profile: {
    archive: string;
  };
  rank: {
    edit_rank: string;
    rank_description: string;
    adjust_rank: string;
    read_more: string;
    save_ranks: string;
    rank_info: string;
  };
  social: {
    workout_feed: string;
  };
  start: {
    already_member: string;
    not_member: string;
    choose_association: string;
    member_title: string;
    no_member_title: string;
    no_member: string;
    login_message: string;
    login_message_brp: string;
    no_member_login: string;
    new_member: string;
    new_member_create_account: string;
    no_member_create_account: string;
    member_info: string;
    /**
     * The Fendra tables get this group from questionnaire, which they hand texts keyed by codes
     * such as WHAT or MOBILITY. Those codes are the same in English, Swedish and German; only the
     * texts differ.
     */
    onboarding: {
      questions: CodedText[];
      /**
       * A list of lists, one level deeper than questions, with code and text pairs in the inner
       * lists.
       */
      options: CodedText[][];
      no_answer: string;
      summary: string;
    };
  };
  support: {
    center: string;
    contact: string;
    center_support_url: string;
    content: string;
    content_mail: string;
    technical: string;
    mail: string;
  };
  tabbar: {
    home: string;
    /**
     * Not the same key as store_title, which the edition tables also set under tabbar.
     */
    store: string;
    articles: string;
    gamification_title: string;
  };
};

/*
 * Lists the tour rows for popups, lightboxes, pickers and web pages. Some rows load a page
 * component when opened; the others open a route, with fixed params, with none, or with an async
 * function where an address must first come from `sandboxAddress`. The callbacks handed to the
 * screens are stubs, so the rows can be operated without a caller behind them.
 */
import { challengeRules, effortLabels } from '../pages/popupSamples';
import { sandboxAddress } from '../sandboxAddress';
import type { TourRow } from '../types';

/**
 * Fills the callback and action params, so that confirming a picker or pressing retry changes
 * nothing outside the screen.
 */
const nothing = () => {};
/**
 * A function and not a constant, so the address is asked for only when a row opens. It returns a
 * promise, which callers must await.
 */
const photo = () => sandboxAddress('/media/photo/outdoors/7.svg');
/**
 * Shared by two rows that differ in edition. They pass the function itself, uncalled, so the
 * address is looked up on opening.
 */
const terms = async () => ({ url: await sandboxAddress('/web/en/terms'), title: 'Terms', hideBack: false });

export const popups: TourRow[] = [
  {
    name: 'popups',
    edition: 'pelno',
    // This row and the next three import their page on demand and pick the named export from the
    // module.
    component: () => import('../pages/PopupsPage').then((m) => m.PopupsPage),
    shows: 'Composer',
  },
  {
    name: 'kit-content',
    edition: 'pelno',
    component: () => import('../pages/ContentPage').then((m) => m.ContentPage),
    shows: 'How to take part',
  },
  {
    name: 'kit-day-strip',
    edition: 'pelno',
    component: () => import('../pages/DayStripPage').then((m) => m.DayStripPage),
    shows: 'Show today',
  },
  {
    name: 'kit-web-links',
    edition: 'pelno',
    component: () => import('../pages/WebLinksPage').then((m) => m.WebLinksPage),
    shows: 'Profile links',
  },
  {
    name: 'info-lightbox',
    edition: 'pelno',
    route: 'info_lightbox',
    // The params are a function because the image address has to be awaited before the object is
    // complete.
    params: async () => ({
      data: { header: 'You are in!', text: 'The challenge starts on Monday.', image: await photo() },
    }),
    shows: 'You are in!',
  },
  {
    name: 'markdown-lightbox',
    edition: 'marvo',
    route: 'markdown_lightbox',
    // The photo goes into the rules text through `challengeRules`, not into a field of its own as
    // in 'info-lightbox'.
    params: async () => ({ data: { header: 'Rules', text: challengeRules(await photo()) } }),
    shows: 'How to take part',
  },
  {
    name: 'image-lightbox',
    edition: 'pelno',
    route: 'image_lightbox',
    params: async () => ({ imageSource: await photo(), width: 370, height: 320 }),
    shows: 'Close',
    byLabel: true,
  },
  {
    name: 'login-lightbox',
    edition: 'pelno',
    who: 'loginLater',
    route: 'demo_lightbox',
    shows: 'This feature requires an account.',
  },
  {
    name: 'achievement-lightbox',
    edition: 'brekko',
    route: 'achievement_info_lightbox',
    // `progress` 30 of `amount` 40 is 30 / 40 = 75%, the text in `shows`; changing either number
    // means changing that text too.
    params: async () => ({
      achievement: {
        icon: await sandboxAddress('/media/badge/star'),
        title: 'Early bird',
        description: 'Train before seven on 40 mornings.',
        progress: 30,
        amount: 40,
        rewards: [{ currency: 'xp', amount: 50 }],
      },
    }),
    shows: '75%',
  },
  { name: 'first-channel-lightbox', edition: 'pelno', route: 'first_channel_lightbox', shows: 'OK' },
  {
    name: 'purchased-lightbox',
    edition: 'sorvik',
    route: 'program_purchased_lightbox',
    params: { headerText: 'Thank you!', bodyText: 'The programme is now in your calendar.' },
    shows: 'Thank you!',
  },
  {
    name: 'retry-lightbox',
    edition: 'fendra',
    route: 'retry_lightbox',
    params: { headerText: 'That did not work', bodyText: 'Try again, or write to us.', action: nothing },
    shows: 'That did not work',
  },
  {
    name: 'value-input',
    edition: 'pelno',
    route: 'value_input',
    params: { title: 'Distance', unit: 'km', startValue: '10.5', callback: nothing },
    shows: 'Distance',
  },
  {
    name: 'value-select',
    edition: 'kelstad',
    route: 'value_select',
    params: { title: 'Trainer', values: [1, 2, 3], labels: ['Anna Berg', 'Jonas Lind', 'Anyone'], callback: nothing },
    shows: 'Jonas Lind',
  },
  {
    name: 'value-slide-select',
    edition: 'marvo',
    route: 'value_slide_select',
    params: { title: 'Effort', minValue: 1, maxValue: 5, startValue: 3, labels: effortLabels, callback: nothing },
    shows: 'Moderate',
  },
  {
    name: 'duration-picker',
    edition: 'pelno',
    route: 'duration_picker',
    params: {
      header: 'Duration',
      hours: 1,
      minutes: 5,
      setHours: true,
      setSeconds: true,
      callback: nothing,
      deleteFunction: nothing,
    },
    shows: 'Duration',
  },
  {
    name: 'pick-image',
    edition: 'pelno',
    route: 'pick_image',
    params: { callback: nothing },
    shows: 'Select from library',
  },
  { name: 'web-page', edition: 'pelno', route: 'genericWebViewScene', params: terms, shows: 'Terms' },
  { name: 'web-page-fendra', edition: 'fendra', route: 'genericWebViewScene', params: terms, shows: 'Terms' },
  {
    name: 'web-page-modal',
    edition: 'pelno',
    route: 'genericWebViewScene',
    // Opens the same route as 'web-page', but with `isModal` set and without the `hideBack` that
    // `terms` carries.
    params: async () => ({ url: await sandboxAddress('/web/links'), title: 'Payment', isModal: true }),
    shows: 'Payment',
  },
  {
    name: 'pdf-viewer',
    edition: 'pelno',
    route: 'pdf_viewer',
    // Only the address is passed. The text in `shows` is its last path segment, so another
    // document needs a change in both places.
    params: async () => ({ src: await sandboxAddress('/media/document/training-plan.pdf') }),
    shows: 'training-plan.pdf',
  },
  {
    name: 'post-input',
    edition: 'pelno',
    route: 'postInput',
    params: { onPost: async () => true },
    shows: 'Create post',
  },
];

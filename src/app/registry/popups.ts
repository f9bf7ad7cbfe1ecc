/*
 * Declares the lightboxes, pickers, viewers and input dialogs that other parts of the app open
 * over their own screens. Each has exactly one route and none has a leadsTo list, so a popup opens
 * nothing further through these tables. Route names often differ from the screen names, so look
 * them up in the route table instead of deriving them.
 */
import { area } from './area';

export const popups = area({
  screens: {
    // Shown by demo_lightbox, not by a route with login in its name.
    LoginLightbox: () => import('@/features/popups/screens/LoginLightbox').then((m) => m.LoginLightbox),
    // Shown by program_purchased_lightbox.
    PurchasedLightbox: () => import('@/features/popups/screens/PurchasedLightbox').then((m) => m.PurchasedLightbox),
    RetryLightbox: () => import('@/features/popups/screens/RetryLightbox').then((m) => m.RetryLightbox),
    FirstChannelLightbox: () =>
      import('@/features/popups/screens/FirstChannelLightbox').then((m) => m.FirstChannelLightbox),
    // Its route is achievement_info_lightbox. The similar achievement_info belongs to gamification
    // and shows the full screen AchievementInfo.
    AchievementLightbox: () =>
      import('@/features/popups/screens/AchievementLightbox').then((m) => m.AchievementLightbox),
    InfoLightbox: () => import('@/features/popups/screens/InfoLightbox').then((m) => m.InfoLightbox),
    MarkdownLightbox: () => import('@/features/popups/screens/MarkdownLightbox').then((m) => m.MarkdownLightbox),
    ImageLightbox: () => import('@/features/popups/screens/ImageLightbox').then((m) => m.ImageLightbox),
    ValueInputPopup: () => import('@/features/popups/screens/ValueInputPopup').then((m) => m.ValueInputPopup),
    // Three value popups have close route names: value_input is typed entry, value_select is this
    // one, and value_slide_select is SlideSelectorPopup.
    ValueSelectorPopup: () => import('@/features/popups/screens/ValueSelectorPopup').then((m) => m.ValueSelectorPopup),
    SlideSelectorPopup: () => import('@/features/popups/screens/SlideSelectorPopup').then((m) => m.SlideSelectorPopup),
    DurationPicker: () => import('@/features/popups/screens/DurationPicker').then((m) => m.DurationPicker),
    // The route reads the other way round, as pick_image.
    ImagePickerPopup: () => import('@/features/popups/screens/ImagePickerPopup').then((m) => m.ImagePickerPopup),
    // Screens in settings and shop list genericWebViewScene to show web content inside their own
    // stacks, among them HelpCenterScene and ProductScene.
    GenericWebViewScene: () =>
      import('@/features/popups/screens/GenericWebViewScene').then((m) => m.GenericWebViewScene),
    PdfViewer: () => import('@/features/popups/screens/PdfViewer').then((m) => m.PdfViewer),
    PostInput: () => import('@/features/popups/screens/PostInput').then((m) => m.PostInput),
  },
  routes: {
    demo_lightbox: 'LoginLightbox',
    program_purchased_lightbox: 'PurchasedLightbox',
    retry_lightbox: 'RetryLightbox',
    first_channel_lightbox: 'FirstChannelLightbox',
    achievement_info_lightbox: 'AchievementLightbox',
    info_lightbox: 'InfoLightbox',
    markdown_lightbox: 'MarkdownLightbox',
    image_lightbox: 'ImageLightbox',
    value_input: 'ValueInputPopup',
    value_select: 'ValueSelectorPopup',
    value_slide_select: 'SlideSelectorPopup',
    duration_picker: 'DurationPicker',
    pick_image: 'ImagePickerPopup',
    genericWebViewScene: 'GenericWebViewScene',
    pdf_viewer: 'PdfViewer',
    postInput: 'PostInput',
  },
});

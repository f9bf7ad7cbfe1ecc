/*
 * Declares the menu, profile, account and preference screens. ProfileSettingsScene is the hub: it
 * opens the account, privacy, unit and notification screens and the help center, and also
 * connections from me, user_onboarding from onboarding and the web view from popups. Deleting an
 * account can be started from the account screen or from the help center, so both list
 * deleteAccount.
 */
import { area } from './area';

export const settings = area({
  screens: {
    // The registered name Menu differs from the export MenuScene. The tables use the key, and the
    // export name matters only inside the loader.
    Menu: () => import('@/features/settings/screens/MenuScene').then((m) => m.MenuScene),
    // Has no route of its own, so a stack has to pick it by screen name; menuStart shows Menu.
    GenericWLMenuScene: () =>
      import('@/features/settings/screens/GenericWLMenuScene').then((m) => m.GenericWLMenuScene),
    ProfileMenuScene: () => import('@/features/settings/screens/ProfileMenuScene').then((m) => m.ProfileMenuScene),
    // Leads to survey, which lets a survey open on top of the profile.
    ProfileScene: () => import('@/features/settings/screens/ProfileScene').then((m) => m.ProfileScene),
    ProfileSettingsScene: () =>
      import('@/features/settings/screens/ProfileSettingsScene').then((m) => m.ProfileSettingsScene),
    // Registered as Account, exported as AccountScene and shown by the route editAccount: three
    // names for one screen, so a rename has to consider each.
    Account: () => import('@/features/settings/screens/AccountScene').then((m) => m.AccountScene),
    // Two screens lead here, Account and HelpCenterScene. Removing the route means removing it
    // from both lists.
    DeleteAccountScene: () =>
      import('@/features/settings/screens/DeleteAccountScene').then((m) => m.DeleteAccountScene),
    NotificationSettingsScene: () =>
      import('@/features/settings/screens/NotificationSettingsScene').then((m) => m.NotificationSettingsScene),
    PrivacySettingsScene: () =>
      import('@/features/settings/screens/PrivacySettingsScene').then((m) => m.PrivacySettingsScene),
    UnitSettingsScene: () => import('@/features/settings/screens/UnitSettingsScene').then((m) => m.UnitSettingsScene),
    HelpCenterScene: () => import('@/features/settings/screens/HelpCenterScene').then((m) => m.HelpCenterScene),
  },
  routes: {
    menuStart: 'Menu',
    profileMenu: 'ProfileMenuScene',
    profile: 'ProfileScene',
    profile_settings: 'ProfileSettingsScene',
    editAccount: 'Account',
    deleteAccount: 'DeleteAccountScene',
    notificationSettings: 'NotificationSettingsScene',
    privacySettings: 'PrivacySettingsScene',
    unitSettings: 'UnitSettingsScene',
    helpcenter: 'HelpCenterScene',
  },
  leadsTo: {
    ProfileSettingsScene: [
      'editAccount',
      'privacySettings',
      'unitSettings',
      'notificationSettings',
      'helpcenter',
      'connections',
      'user_onboarding',
      'genericWebViewScene',
    ],
    ProfileScene: ['survey'],
    Account: ['deleteAccount'],
    HelpCenterScene: ['deleteAccount', 'genericWebViewScene'],
  },
});

import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const settings = area({
  screens: {
    Menu: notBuilt('Menu'),
    GenericWLMenuScene: notBuilt('GenericWLMenuScene'),
    ProfileMenuScene: notBuilt('ProfileMenuScene'),
    ProfileScene: notBuilt('ProfileScene'),
    ProfileSettingsScene: notBuilt('ProfileSettingsScene'),
    Account: notBuilt('Account'),
    DeleteAccountScene: notBuilt('DeleteAccountScene'),
    NotificationSettingsScene: notBuilt('NotificationSettingsScene'),
    PrivacySettingsScene: notBuilt('PrivacySettingsScene'),
    UnitSettingsScene: notBuilt('UnitSettingsScene'),
    HelpCenterScene: notBuilt('HelpCenterScene'),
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
});

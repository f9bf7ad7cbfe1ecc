/*
 * Types the menu, account and settings screens. They open bare, though `privacySettings` accepts
 * the modal flag and `profile` a screen to open inside it.
 */
import { type InModal, type Nested, route } from '../route';

export const settingsRoutes = {
  menuStart: route(),
  profileMenu: route(),
  profile_settings: route(),
  editAccount: route(),
  deleteAccount: route(),
  notificationSettings: route(),
  privacySettings: route<InModal | undefined>(),
  unitSettings: route(),
  helpcenter: route(),
  /** The profile tab, and its first screen. */
  profile: route<Nested | undefined>(),
};

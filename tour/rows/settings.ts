/*
 * Lists the tour rows for the profile, menu, account, privacy, unit, notification, help and chain
 * settings screens. Rows that open the same screen spread one shared constant for the route and
 * the `in` value, and for the text as well where every edition shows the same one; the row then
 * adds its own name and edition. Nearly all of it is plain data. The exception is a row whose
 * params are a function that changes the store it is given.
 */
import type { TourRow, TourStore } from '../types';

/**
 * Called for its effect on the store alone: it puts a fixed weekly streak there and resolves to
 * undefined, so the chain settings row gets no route params from it.
 */
async function withStreak({ dispatch }: TourStore) {
  // Importing inside the function means that reading this table does not load the store module;
  // that happens only once the function runs.
  const { setMainStreakInfo } = await import('@/store/gamification/actions');
  dispatch(setMainStreakInfo({ id: 'weekly', amount: 2, streak: 5 }));
  return undefined;
}

/**
 * `as const` keeps the route and the `in` value as literal types instead of widening them to
 * string. The text is left to each row, because it differs between editions.
 */
const profileMenu = { route: 'profileMenu', in: 'profileScene' } as const;
const menu = { route: 'menuStart', in: 'menu' } as const;
const profile = { route: 'profile', in: 'profile' } as const;
/**
 * Holds the text too, so a row needs only a name and an edition. A row that has to differ must
 * write its own `shows` after the spread, since the later property wins.
 */
const account = { route: 'editAccount', in: 'profileScene', shows: 'Change profile picture' } as const;
const privacy = { route: 'privacySettings', in: 'profileScene', shows: 'Who can see my maps' } as const;
const units = { route: 'unitSettings', in: 'profileScene', shows: 'Body measurements' } as const;
const help = { route: 'helpcenter', in: 'profileScene' } as const;
const chain = { route: 'profile_settings', in: 'profileScene', shows: 'Gym & membership' } as const;

export const settings: TourRow[] = [
  { name: 'profile-menu', edition: 'pelno', ...profileMenu, shows: 'Quick connect' },
  { name: 'profile-menu-new', edition: 'kovanta', who: 'new', ...profileMenu, shows: 'Kim Dahl' },
  { name: 'profile-menu-fendra', edition: 'fendra', ...profileMenu, shows: 'Find gym' },
  { name: 'profile-menu-marvo', edition: 'marvo', ...profileMenu, shows: 'Book workouts' },
  { name: 'profile-menu-sorvik', edition: 'sorvik', ...profileMenu, shows: 'Connect to your gym' },
  { name: 'profile-menu-quillon', edition: 'quillon', ...profileMenu, shows: 'My letters' },
  { name: 'profile-menu-vollaro', edition: 'vollaro', ...profileMenu, shows: 'Alex Berg' },
  { name: 'menu', edition: 'pelno', ...menu, shows: 'Payments' },
  { name: 'menu-fendra', edition: 'fendra', ...menu, shows: 'Find gym' },
  { name: 'menu-marvo', edition: 'marvo', ...menu, shows: 'Book workouts' },
  { name: 'menu-generic', edition: 'olvika', ...menu, shows: 'Alex Berg' },
  { name: 'profile', edition: 'yolmi', ...profile, shows: 'Lifestyle profile' },
  { name: 'profile-sorvik', edition: 'sorvik', who: 'new', ...profile, shows: 'Lifestyle profile' },
  { name: 'profile-torvane', edition: 'torvane', ...profile, shows: 'Lifestyle profile' },
  { name: 'account', edition: 'pelno', ...account },
  { name: 'account-fendra', edition: 'fendra', ...account },
  { name: 'account-brekko', edition: 'brekko', ...account },
  { name: 'account-marvo', edition: 'marvo', ...account },
  { name: 'account-kovanta', edition: 'kovanta', ...account },
  { name: 'account-torvane', edition: 'torvane', ...account },
  { name: 'account-vollaro', edition: 'vollaro', ...account },
  { name: 'privacy-settings', edition: 'pelno', ...privacy },
  { name: 'privacy-settings-fendra', edition: 'fendra', ...privacy },
  { name: 'unit-settings', edition: 'pelno', ...units },
  { name: 'unit-settings-fendra', edition: 'fendra', ...units },
  {
    name: 'notification-settings',
    edition: 'pelno',
    route: 'notificationSettings',
    in: 'profileScene',
    shows: 'E-mail reports',
  },
  { name: 'help-center', edition: 'pelno', ...help, shows: 'Messenger' },
  { name: 'help-center-marvo', edition: 'marvo', ...help, shows: 'Contact your center' },
  { name: 'help-center-mail', edition: 'zenvik', ...help, shows: 'Send us an e-mail' },
  { name: 'delete-account', edition: 'pelno', route: 'deleteAccount', in: 'profileScene', shows: 'Account created' },
  { name: 'chain-settings', edition: 'fendra', ...chain, params: withStreak },
  { name: 'chain-settings-kelstad', edition: 'kelstad', who: 'new', ...chain },
];

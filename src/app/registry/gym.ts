/*
 * Declares the home and gym screens, including the variants for single brands, and maps each to
 * its own start or gym route. Three of the screens are exports of one module and share an import
 * helper, while the others import their own. The home screens lead mostly to routes of other
 * areas, with news common to all of them.
 */
import { area } from './area';

/**
 * Home, MarvoHomeScene and MyGymScene live in the same module. Each loader picks its own export
 * from it, and the module is evaluated once however many of them are called.
 */
const homes = () => import('@/features/gym/screens/HomeScene');

export const gym = area({
  screens: {
    Home: () => homes().then((m) => m.Home),
    MarvoHomeScene: () => homes().then((m) => m.MarvoHomeScene),
    // Has the longest leadsTo list here, reaching into groups for createGroup and discoverGroups
    // and into gamification for rewards.
    FendraHomeScene: () => import('@/features/gym/screens/FendraHomeScene').then((m) => m.FendraHomeScene),
    BrekkoSocialStart: () => import('@/features/gym/screens/BrekkoSocialStart').then((m) => m.BrekkoSocialStart),
    MyGymScene: () => homes().then((m) => m.MyGymScene),
    GettingStartedScene: () => import('@/features/gym/screens/GettingStartedScene').then((m) => m.GettingStartedScene),
    FendraMyGymScene: () => import('@/features/gym/screens/FendraMyGymScene').then((m) => m.FendraMyGymScene),
    // Its route is fendramymembership, although the screen name carries no brand.
    MyMembershipScene: () => import('@/features/gym/screens/MyMembershipScene').then((m) => m.MyMembershipScene),
    // Shown by deeplinkwrapper, a route name that shares nothing with the screen name, so search
    // for both when changing it.
    DeepLinkMyPages: () => import('@/features/gym/screens/DeepLinkMyPages').then((m) => m.DeepLinkMyPages),
    MemberQrScene: () => import('@/features/gym/screens/MemberQrScene').then((m) => m.MemberQrScene),
  },
  routes: {
    homeScene: 'Home',
    marvohomestart: 'MarvoHomeScene',
    fendrahomestart: 'FendraHomeScene',
    brekkoSocialStart: 'BrekkoSocialStart',
    my_gym: 'MyGymScene',
    gettingStarted: 'GettingStartedScene',
    fendramygym: 'FendraMyGymScene',
    fendramymembership: 'MyMembershipScene',
    deeplinkwrapper: 'DeepLinkMyPages',
    memberQr: 'MemberQrScene',
  },
  leadsTo: {
    BrekkoSocialStart: ['news'],
    FendraHomeScene: ['createGroup', 'discoverGroups', 'fendra_booking', 'friends', 'news', 'rewards'],
    Home: ['news', 'gettingStarted'],
    MarvoHomeScene: ['news'],
    MyGymScene: ['news'],
  },
});
